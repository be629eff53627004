using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A halt at the end of a viaduct: the train makes off over the fog, and leaves one small man before the moon.</summary>
public sealed class ep1_trainStation : RoomScene
{
    const float Rails = 610;

    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.traveller];

    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: Rails, far: .46f, near: .52f, tone: .04f);
        Heavens(1060, 600, .24f, .8f, stars: 220);
        Moon(1060, 470, 215);
        Billows(.5f, "-60,420 120,330 300,370 420,470 640,520 700,640 -60,700", low: .76f, puff: 46);
        Gleam(1540, 220, 700, 500, .5f);
        Paste(1540, 270, Manor(), .26f, .24f);
        Mass(.4f, "1180,640 1290,540 1330,450 1390,410 1420,320 1452,272 1650,268 1700,320 1790,340 1930,440 1930,640", low: .7f);
        Paste(1400, 400, Tree(400, 5, -.5f).Leaning(-.4f), .4f, .24f);
        Fog(440, 700, .6f, 3);
        Mass(.86f, "-9,630 1500,630 1500,1090 -9,1090", low: .6f);
        Paste(420, 800, Hamlet(30), .58f, .5f);
        Paste(880, 800, Church(640).Muted(), .58f, .18f);
        Fog(740, 920, .9f);

        Paste(-60, Rails, Ep1Station.Viaduct(), .05f);
        Mass(.04f, $"1400,{Rails} 1929,{Rails} 1929,1090 1240,1090 1290,900 1350,850 1340,740 1390,700");
        Paste(1340, Rails, Ep1Station.Signal(), .05f, .42f).Flip();
        Paste(1800, Rails, Ep1Station.Hut(), .05f, .46f);
        Paste(930, Rails, Trunk(170, 90), .05f, .46f);
        Walk = $"900,{Rails - 8} 1600,{Rails - 8} 1600,{Rails + 18} 900,{Rails + 18}";
        FloorMaterial = "FS_STONE";

        AtFirst(20, [Leaving(), .. Enumerable.Range(0, 22).Select(Steam)]).Sounds("Idle", .3f, "FX_TRAIN_LEAVES");

        Spawn<ep1_varazaHouse>(1030, Rails + 2);
        Runs(new ep1_room_trainStation_Component { Spawnpoints = Spawns, wp1 = Point(1480, Rails + 2) });
        Runs(new Ambience_Component { Sound = "FX_AMBIENCE" });
    }

    /// <summary>How far the train has come, to the left.</summary>
    static float Gone(float time) => 12 * MathF.Pow(MathF.Max(0, time - 1.5f), 2);

    Cue Leaving()
    {
        Cut[] turning = [.. Enumerable.Range(0, 6).Select(step => Train(step / 6f))];
        var train = Paste(470, Rails, turning[0], .06f, .62f).Flip();
        return train.Cue.Goes(time => new(470 - Gone(time), Rails)).Looks(time => Cue.InTurn(turning, Gone(time) / 9));
    }

    Cue Steam(int puff)
    {
        var born = puff * .36f - 2;
        return Paste(960, 300, Puff(), .86f, 1.3f)
            .Cue.Fades(time => .6f * (Easing.Between(time, born, born + .2f) - Easing.Between(time, born + .8f, born + 3)))
            .Goes(time => new Vector2(123 - Gone(born), 380) + new Vector2(70 + puff % 3 * 22, -60) * (time - born))
            .Grows(time => Math.Clamp(.25f + .3f * (time - born), .25f, 1.2f));
    }
}
