using static Lantern.Art.Washroom;

namespace Lantern.Rooms;

/// <summary>The bathroom of the manor. Its mirror shows him, and under steam what was written on it.</summary>
public sealed class ep6_bathroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Backlight(1000, 250, 1150, .9f);
        Floor(Ground.Tiles);
        Wall(Cover.Tiles, 150);
        Walk = "200,660 1720,660 1760,770 160,770";
        Doorway<ep6_kitchen>(330);

        var glass = Hang(1000, 560, LookingGlass(900, 560));
        ReflectionOf("Zizuvuraz", glass, aside: -110, up: 130);
        var frame = Hang(1000, 560, MirrorFrame(900, 560)).UsedFrom(1040, 690);
        frame.Hotspot("INT_MIRROR1");
        frame.AcceptsItems("CMB_MIRROR", ("INV_MATCHES", "MIRROR_MATCHES"));
        Spot("680,160 1320,160 1320,560 680,560").UsedFrom(1040, 690).Hotspot("INT_MIRROR2").Hidden();
        Hang(1115, 250, Misted(), "GFX_MIRROR")
            .States(("disabled", new Cut()), ("transition", Misted()), ("enabled", Misted()))
            .State("transition", new Animation(1.6f) { Frames = [.. Enumerable.Range(1, 6).Select(step => Misted(part: step / 6f))], Opacity = (0, 1) });
        Hang(590, 350, Pianos.CandleArm()).Size(.9f).Flip();
        Hang(1410, 350, Pianos.CandleArm()).Size(.9f);
        NestedFrames("150,615 150,140 ~960,-70 1770,140 1770,615", 3, 1.6f, .38f);

        At(1560, 650, Bathtub())
            .Hotspot("INT_BATHTUB", new ep6_bathroom_inspect_clue_Component { CLUE_SENTENCE = "BATHTUB_CLUE", DEFAULT_INSPECT = "BATHTUB_DESC" });
        Front(40, 1100, Curtain(200, 1150, red: false));
        Runs(new ep6_room_bathroom_Component { SpawnPoints = Spawns });
    }
}
