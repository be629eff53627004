/*
 * Builds the pub, with one way to the port and one to the square. Build paints the room and its
 * window, then calls AddBar for the waitress and the glasses and AddDrunk for the bosun with his
 * table. The drunk's picture, talk and item hotspot form one group, because his graph takes them
 * all away at once when he leaves. The room graph starts last and sets him muttering.
 */
namespace Lantern.Rooms;

/// <summary>The pub under a whale: the bosun sits out his watch before a round window full of sea, and nineteen glasses wait on the bright bar.</summary>
public sealed class ep6_pub : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Rafters;
        Depth(back: 660, far: .68f, near: .9f, vanishing: 1000, tone: .08f);
        Backlight(1240, 440, 1300, .1f);
        Paving(Ground.Boards, "0,660 1920,660 1920,1080 0,1080", .48f, .3f, turn: 90);
        WallAlong("0,660 1920,660", 1000, .3f, .3f, Cover.Planks, wainscot: 170);
        Mass(.74f, "1000,660 1000,390 ~1070,320 ~1280,286 ~1490,320 1560,390 1560,660", low: .98f);
        Paste(1280, 384, Bottles(700, 2), .52f, .62f);
        // The view has the port's own mood, Ebb, so the sea in the window matches the quay
        // outside.
        Outside(Ep6TownMoods.Ebb, PaintHarbour);
        // The frame has the centre (620,470) and the radius 196, the same as the round shape in
        // PaintHarbour; move them together.
        Paste(620, 470, new Cut().Ring(0, 0, 196, 26).Put(Carvings.Wreath(16, _ => new Cut().Flame.Oval(0, 196, 4))), .06f);
        Gleam(1280, 770, 1100, 220, .7f, warm: true);
        Gleam(900, 600, 700, 500, .4f, warm: true);
        Gleam(620, 760, 700, 200, .7f);
        Murk(960, 480, 1500, .6f);
        Paste(1000, -20, Whalebones(), .2f);
        Spot("240,160 660,50 1100,30 1100,210 660,230").UsedFrom(900, 790).Hotspot("INT_PUB_WHALE");
        LitWay<ep6_port>(230, 662, DoorAjar()).UsedFrom(230, 700);
        ServiceDoor<ep6_square>(1740);
        Hang(880, 400, Ep6Quay.Darts()).Tone(.2f).UsedFrom(900, 740).Hotspot("INT_PUB_DARTBOARD");
        AddBar();
        AddDrunk();
        // Between x 990 and 1580 the back edge comes forward from 676 to 716, to keep walkers in
        // front of the counter at 694.
        Walk = "150,676 960,676 990,716 1580,716 1610,676 1840,676 1840,835 100,835";
        Runs(new ep6_room_pub_Component { SpawnPoints = Spawns });
    }

    void PaintHarbour()
    {
        // Eight points round (620,470): four at 196 along the axes and four at about 139 each way,
        // which is 196 times the sine of 45 degrees.
        Mass(.6f, "~620,274 ~759,331 ~816,470 ~759,609 ~620,666 ~481,609 ~424,470 ~481,331", low: 1);
        // The water fills the round from y 540 down and reuses its three lowest points, so it
        // stays inside the frame.
        Mass(.74f, "440,540 800,540 ~759,609 ~620,666 ~481,609");
        Paste(590, 540, Ep6Quay.Patience().Silhouette(), .56f, .2f);
    }

    void AddBar()
    {
        Bystander(1120, 672, Ep6Cast.Waitress, Facing.Left)
            .Does(Ep6Cast.WipesCounter)
            .Flat()
            .WithoutShadow()
            .UsedFrom(990, 750)
            .Talks("ACT_WAITRESS", "ep6_waitress", new ep6_pub_actor_waitress_Component());
        // The glasses are placed on the counter, not in the room, so they belong to wherever it
        // stands.
        var counter = At(1280, 694, Counter(740));
        counter.On(130, Ep6Quay.Glasses()).UsedFrom(1240, 750).Hotspot("INT_PUB_GLASSES");
    }

    // He walks straight ahead, some 400 pixels, to the door to the port.
    void AddDrunk()
    {
        // The stool is a piece of its own and stays behind when he gets up.
        At(670, 697, new Cut().Tone(.4f).Oval(0, 0, 120, 12).Put(Stool())).Flat();
        At(560, 694, Table(170, 170).Put(Tankard(), 0, 170)).Tone(.02f).Flat();
        // His graph finds him by the name "GFX_DRUNK" when he stands up, walks and fades.
        var drunk = Bystander(660, 700, Ep6Cast.Drunk, Facing.Left, Pose.Seated, "GFX_DRUNK")
            .Does(Ep6Cast.NodsOff)
            .Sounds("RingsBell", 1.35f, "SFX_SHIPS_BELL")
            .Flat()
            .AudibleWithin()
            .UsedFrom(470, 760);
        // FT_PAUSE is raised from its default of 1 to 4; FT_Duration keeps its 2.5.
        var muttering = new ep6_pub_actor_drunk_Component
        {
            DRUNK_PHRASES = ["DRUNK_PHRASE_1", "DRUNK_PHRASE_2", "DRUNK_PHRASE_3", "DRUNK_PHRASE_4"],
            DRUNK_FT = Text(620, 263, 44, autohide: true),
            FT_PAUSE = 4,
            Drunk = drunk,
        };
        var talk = drunk.Talks("ACT_DRUNK", "ep6_drunk", muttering);
        // The compass and the flowers each get an answer of their own.
        Group("DRUNK", drunk, talk, drunk.AcceptsItems("CMB_DRUNK", ("INV_COMPASS", "DRUNK_COMPASS"), ("INV_FLOWERS", "DRUNK_FLOWERS")));
    }
}
