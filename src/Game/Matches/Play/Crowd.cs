namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Characters;
using Quorvin.Scene;
using SkiaSharp;

/// The spectators, as many as the ground has room for.
public sealed class Crowd : Component
{
    const float Fidget = 2.2f, Leap = 6, LeastRest = 1, MostRest = 4;

    /// Set if the crowd is behind a lot of light: nobody would see it move, but all the light would be redrawn.
    [Layout] readonly bool isStill;

    /// Set if the crowd is visible so briefly that the sky doesn't change.
    [Layout] readonly bool keepsLight;

    [Layout] readonly SceneObject school = null!, stadium = null!, national = null!;

    Fans[] rows = [];
    Cloth[] cloths = [];

    /// The fans of the player's school expect a play to fail.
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

    /// Lets a spectator stand up now and then.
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

    /// Tints the crowd for the color of the sky.
    public void Shine(SKColor light, float seconds)
    {
        if (!keepsLight)
            foreach (var row in rows) row.Shine(light, seconds);
        foreach (var cloth in cloths) cloth.Shine(light, seconds);
    }
}
