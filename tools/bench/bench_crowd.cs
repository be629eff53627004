/*
 * Builds a crowded room to measure: three loops place twenty pictures, twenty chairs and twenty
 * candles, and a fourth sets out eight people, each with an EndlessWalk. The remainders of i
 * spread them over rows.
 */
using Lantern;
using Lantern.Art;
using Lantern.Graphs;
using Lantern.Rooms;
using static Lantern.Art.Furniture;
using static Lantern.Art.Lights;
using static Lantern.Art.Pictures;

/// <summary>The fullest room that a game would ever have: eight people walk about among sixty things.</summary>
sealed class bench_crowd : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(960, 300, 1100);
        Floor(Ground.Boards);
        Wall(Cover.Paper, 150);
        // The pictures hang in rows at 180, 310 and 440, from x 120 to 1792.
        for (var i = 0; i < 20; i++)
            Hang(120 + i * 88, 180 + i % 3 * 130, Portrait(70, i), $"picture{i}");
        for (var i = 0; i < 20; i++)
            At(70 + i * 94, 640 + i % 2 * 12, Chair(), $"chair{i}").Flat();
        for (var i = 0; i < 20; i++)
            At(100 + i * 90, 700 + i % 4 * 36, Candle(), $"candle{i}").Flat();
        // The loop takes the first eight, so the casts together must give at least that many.
        CharacterTemplate[] people = [.. Ep1Cast.All, .. Ep3Cast.All, .. Ep1Cast.All, .. Ep1Cast.All];
        for (var i = 0; i < 8; i++)
            Person(200 + i * 200, 680 + i % 4 * 40, people[i]).With(new EndlessWalk());
        Spawn<bench_crowd>(960, 760);
        Runs(new bench_room_Component());
    }
}
