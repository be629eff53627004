namespace Lantern.Rooms;

/// <summary>One long wall of portraits, each smaller than the last, runs down a red carpet to a curtain with light behind it.</summary>
public sealed class ep3_theatreCorridor : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep3CellarMoods.Damask;
        Depth(back: 560, far: .42f, near: 1, vanishing: 1680, tone: .14f);
        Backlight(1600, 420, 1400, .1f);
        Paving(Ground.Tiles, "1480,560 1760,560 2000,1080 -60,1080 -60,860", .74f, .4f);
        Mass(.5f, "1480,220 1760,220 1760,560 1480,560", low: .8f);
        var wall = WallAlong("1480,560 -60,860", 800, .72f, .5f, Cover.Trellis, wainscot: 150);
        WallAlong("1760,560 1960,900", 800, .4f, .06f, Cover.Trellis, wainscot: 150);
        Outside(Moods.Plush, () => Mass(.86f, "1560,560 1680,560 1300,1080 -200,1080", low: .66f));
        Gleam(700, 400, 1500, 700, .35f, warm: true);
        Walk = "1500,574 1740,574 1800,835 200,835";

        // in order of appearance; the last is a child, and has turned to the wall
        Figure[] company = [People.Zavavir, People.Verare, People.OldLady, Ep3People.Violinist, People.ManInBlack, People.Playwright];
        float[] places = [.9f, .76f, .61f, .45f, .28f, .11f];
        foreach (var (index, player) in company.Index())
        {
            var foot = wall.Foot(places[index]);
            Hang(wall, places[index], 480, Playhouse.Likeness(player, away: index == 5).Sized(index == 5 ? .6f : 1))
                .UsedFrom(Math.Max(foot.X + 130, 300), Math.Min(foot.Y + 30, 824))
                .Hotspot($"INT_PORTRAIT_{index + 1}");
        }

        Spawn<ep3_theatreEntrance>(560, 810);
        LitWay<ep3_theatre>(1620, 562, Curtained(320, 600)).UsedFrom(1600, 580);

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_theatreCorridor_Component { Spawpoints = Spawns });
    }
}
