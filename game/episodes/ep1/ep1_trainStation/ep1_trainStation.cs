using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A platform in the fog. The train does not stay longer than it must.</summary>
public sealed class ep1_trainStation : RoomScene
{
    const float Rails = 600;

    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.traveller];

    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .12f;
        Backlight(1000, 250, 1300, .78f);
        Moon(820, 130, 54);
        Clouds(170, .7f, 3);
        Hill(.54f, "0,470 ~380,430 ~800,470 ~1150,400 ~1330,240 ~1530,240 ~1750,400 1920,430");
        Hang(1430, 240, Manor()).Size(.3f).Tone(.36f);
        Hang(220, 540, Tree(430, 9)).Tone(.48f);
        Fog(400, 640, .6f);
        Floor(Ground.Slabs);
        Wet();
        Stand(960, Beam(2700, 22)).Tone(.2f);
        At(1680, 650, StationSign()).Size(1.15f);
        At(1270, 668, Bench(300));
        At(1000, 690, StreetLamp(560));
        At(200, 690, StreetLamp(560));
        At(380, 730, Trunk(170, 76));
        Front(1880, 1130, StreetLamp(1000)).Size(1.2f);
        AtFirst(20, [Leaving(), .. Enumerable.Range(0, 22).Select(Steam)]).Sounds("Idle", .3f, "FX_TRAIN_LEAVES");

        Spawn<ep1_varazaHouse>(620, 790);
        Runs(new ep1_room_trainStation_Component { Spawnpoints = Spawns, wp1 = Point(1480, 770) });
        Runs(new Ambience_Component { Sound = "FX_AMBIENCE" });
    }

    /// <summary>How far the train has come, to the left.</summary>
    static float Gone(float time) => 26 * MathF.Pow(MathF.Max(0, time - 1.5f), 2);

    Cue Leaving()
    {
        Cut[] turning = [.. Enumerable.Range(0, 6).Select(step => Train(step / 6f))];
        var train = Hang(860, Rails, turning[0]).Size(1.45f).Tone(.17f).Flip();
        return train.Cue.Goes(time => new(860 - Gone(time), Rails)).Looks(time => Cue.InTurn(turning, Gone(time) / 14));
    }

    Cue Steam(int puff)
    {
        var born = puff * .36f - 2;
        return Hang(960, 300, Puff())
            .Size(2.4f)
            .Tone(.8f)
            .Cue.Fades(time => .5f * (Easing.Between(time, born, born + .2f) - Easing.Between(time, born + .8f, born + 3)))
            .Goes(time => new Vector2(258 - Gone(born), 200) + new Vector2(60 + puff % 3 * 22, -70) * (time - born))
            .Grows(time => Math.Clamp(.25f + .3f * (time - born), .25f, 1.2f));
    }
}
