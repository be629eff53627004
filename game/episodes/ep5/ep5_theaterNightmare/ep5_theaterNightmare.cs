namespace Lantern.Rooms;

/// <summary>The house as the actor sees it: three tiers of boxes, all taken, and he alone in the light. No door leads here.</summary>
public sealed class ep5_theaterNightmare : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Plush;
        Depth(back: 680, far: .6f, near: .7f, tone: .08f);
        Backlight(960, 420, 1100, .9f);
        for (var tier = 0; tier < 3; tier++)
        for (var box = -4; box <= 4; box++)
        {
            var size = .56f + box * box * .014f;
            Paste(
                960 + box * (164 + box * box * 1.8f),
                600 + (box * box * 2) - tier * size * 350,
                Balcony(tier * 9 + box + 5),
                .34f - Math.Abs(box) * .05f,
                size
            );
        }
        Murk(960, 480, 1100, .8f);
        Paving(Ground.Boards, "-9,700 ~960,660 1929,700 1929,1080 -9,1080", .5f, .3f);
        Paste(960, 680, Footlights(9, 170), .04f, .8f);
        Ray("930,0 990,0 1130,750 790,750", .3f, 1, warm: true);
        Gleam(960, 740, 600, 130, 1, warm: true);
        Paste(0, 0, StageCurtain(300, 860), .04f);
        Paste(1920, 0, StageCurtain(300, 860), .04f).Flip();
        Walk = "300,700 1620,700 1620,830 300,830";
        Spawn<ep5_opiumDenNightmare>(960, 720);
        Runs(new ep5_room_theaterNightmare_Component { Spawn_Points = Spawns });
    }
}
