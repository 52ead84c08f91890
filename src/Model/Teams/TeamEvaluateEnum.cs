/*
 * Numbers the team grades in the order of their declaration, with none as 0, g1 as 1 and f1 as 6,
 * so inserting a member shifts the values after it.
 */
namespace Quorvin.Model;

/// The grades of teams, starting with g1.
public enum TeamEvaluateEnum
{
    none,
    g1, g2, g3, g4, g5, f1, f2, f3, f4, f5,
    e1, e2, e3, e4, e5, d1, d2, d3, d4, d5,
    c1, c2, c3, c4, c5, b1, b2, b3, b4, b5,
    a1, a2, a3, a4, a5, s1, s2, s3, s4, s5,
    ss1, ss2, ss3, ss4, ss5, sss1, sss2, sss3, sss4, sss5,
    ex1, ex2, ex3, ex4, ex5, ex6, ex7, ex8, ex9, ex10,
    exx1, exx2, exx3, exx4, exx5,
}
