"""Digits of the shirt numbers, in a box of 52 x 84 units: block style with cut corners."""
from geo import *


def digit_shape(n):
    t = 16
    w = 52
    h = 84
    c = 11
    O = Polygon([(c, 0), (w - c, 0), (w, c), (w, h - c), (w - c, h), (c, h), (0, h - c), (0, c)])
    mid = h / 2

    def b(x0, y0, x1, y1):
        return box(x0, y0, x1, y1)

    if n == 0:
        return O.difference(
            Polygon([(t + 4, t), (w - t - 4, t), (w - t, t + 4), (w - t, h - t - 4), (w - t - 4, h - t), (t + 4, h - t), (t, h - t - 4), (t, t + 4)])
        )
    if n == 1:
        return U(b(18, 0, 34, h), Polygon([(18, 0), (18, 20), (5, 20), (5, 11)]), b(6, h - 14, 46, h))
    if n == 8:
        return (
            O.difference(b(t, t, w - t, mid - 7))
            .difference(b(t, mid + 7, w - t, h - t))
            .difference(Polygon([(-1, mid - 7), (4, mid), (-1, mid + 7)]))
            .difference(Polygon([(w + 1, mid - 7), (w - 4, mid), (w + 1, mid + 7)]))
        )
    if n == 3:
        return (
            O.difference(b(t, t, w - t, mid - 7))
            .difference(b(t, mid + 7, w - t, h - t))
            .difference(b(-1, 26, 16.1, h - 26))
            .difference(Polygon([(w + 1, mid - 7), (w - 4, mid), (w + 1, mid + 7)]))
        )
    if n == 6:
        return (
            O.difference(b(t, t, w - t, mid - 7))
            .difference(b(t, mid + 7, w - t, h - t))
            .difference(b(w - t - 0.1, 26, w + 1, mid - 7))
            .difference(Polygon([(w + 1, mid - 8), (w - 9, mid - 8), (w + 1, mid + 2)]))
        )
    if n == 9:
        return affinity.rotate(digit_shape(6), 180, origin=(w / 2, h / 2))
    if n == 5:
        g = (
            U(b(0, 0, w, 15), b(0, 0, t, mid + 7), O.intersection(b(0, mid - 8, w, h)))
            .difference(b(t, mid + 7, w - t, h - t))
            .difference(b(-1, mid + 7, 16.1, h - 25))
        )
        return g.difference(Polygon([(w + 1, mid - 9), (w - 10, mid - 9), (w + 1, mid + 2)]))
    if n == 2:
        return U(
            O.intersection(b(0, 0, w, mid + 7)).difference(b(t, t, w - t, h)).difference(b(-1, 26, 16.1, h)),
            Polygon([(w - t, 30), (w, 30), (w, 40), (20, h - 14), (0, h - 14), (0, h - 20)]),
            b(0, h - 15, w, h),
        )
    if n == 4:
        return U(b(29, 0, 45, h), Polygon([(20, 0), (36, 0), (17, 46), (0, 46)]), b(0, 44, w, 60))
    if n == 7:
        return U(b(0, 0, w, 15), Polygon([(w - 18, 14), (w, 14), (w, 20), (30, h), (12, h)]))
