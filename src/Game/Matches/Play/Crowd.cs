namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Characters;
using Quorvin.Scene;
using SkiaSharp;

/// All who came to watch, as many as the ground has room for.
public sealed class Crowd : Component
{
    const float Fidget = 2.2f, Leap = 6, LeastRest = 1, MostRest = 4;

    /// Behind so much light that nobody sees them move: all of that light would be drawn anew.
    [Layout] readonly bool isStill;

    /// Seen for so short a time that the sky stays as it is.
    [Layout] readonly bool keepsLight;

    [Layout] readonly SceneObject school = null!, stadium = null!, national = null!;

    Fans[] rows = [];
    Cloth[] cloths = [];

    /// Those who came for the player's school are about to see a play that goes wrong.
    public bool IsWorried { get; set; }

    protected override void OnCreated()
    {
        var stadiums = SharedConstants.I.match.stadiums;
        int id = Context.GameData?.stadiumId ?? 0;
        var stands = id == stadiums.national ? national : id == stadiums.proper ? stadium : school;
        rows = [.. stands.AllInChildren<Fans>(inactive: true)];
        if (keepsLight)
            foreach (var row in rows) row.Light = Light;
        foreach (var row in rows) row.IsGlad = !(IsWorried && row.IsOwn);
        stands.Active = true;
        cloths = [.. stands.AllInChildren<Cloth>()];
    }

    protected override void OnStarted()
    {
        Shine(Light, 0);
        if (!isStill) Run(Watch());
    }

    static SKColor Light => Ground.LightOn(MatchCommonBg.FieldNow.Field);

    /// Now and then somebody gets up.
    IEnumerator Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(LeastRest, MostRest, World.Random.NextSingle()));
            rows[World.Random.Next(rows.Length)].Jump(World.Random.Next(Spectators.Layers), Fidget, 1);
        }
    }

    public void Cheer(bool isOwn, int times = 3)
    {
        if (isStill) return;
        foreach (var row in rows)
            if (row.IsOwn == isOwn) row.Jump(Leap, times);
        foreach (var cloth in cloths)
            if (cloth.IsOwn == isOwn && cloth.IsFlag) cloth.Wave(times);
    }

    /// What the sky makes of their colours.
    public void Shine(SKColor light, float seconds)
    {
        if (!keepsLight)
            foreach (var row in rows) row.Shine(light, seconds);
        foreach (var cloth in cloths) cloth.Shine(light, seconds);
    }
}
