/*
 * Builds the quay and wires up what can be found there: the wreck, the bell, the necklace and the
 * drunk. Build paints the distance with PaintRoads, sets the wreck before it, and only then paints
 * the ground and houses with PaintQuay. The objects that change during play carry names such as
 * "GFX_BELL" and "LOVERNECKLACE", and the graphs of this room look them up by those names. A name
 * changed here must be changed there too.
 */
namespace Lantern.Rooms;

/// <summary>The quay at low water: the ribs of the Patience stand higher than the town, against a green evening, and her bell lies in the weed.</summary>
public sealed class ep6_port : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2600, Ep6TownMoods.Ebb);
        Depth(back: 710, far: .56f, near: .66f, tone: .06f);
        Glare = 0;
        PaintRoads();
        // The wreck stands between the two paint calls, with the sea behind it and the quay in
        // front. Offering it the bell gets an answer of its own.
        Paste(1560, 664, new Cut().Put(Ep6Quay.Patience(), turn: 4), .1f, .92f)
            .UsedFrom(930, 760)
            .Hotspot("INT_PORT_WRECK")
            .Refuses(("INV_RUSTYBRONZEBELL", "BELL_WITH_WRECK"));
        PaintQuay();
        Paste(130, 712, Lancet(220, 520), .1f, .56f).UsedFrom(140, 730).LeadsTo<ep6_square>().StandsOpen();
        LitWay<ep6_pub>(480, 712, DoorAjar());

        At(1110, 768, Ep6Quay.Weed()).Flat();
        // The reaction disables this object by the name "GFX_BELL" once the close-up is up.
        var bell = At(1110, 770, Ep6Quay.ShipsBell().Tipped(-20).Sized(1.2f), "GFX_BELL").Flat().UsedFrom(1020, 776);
        // The same drawing serves twice: at size 1.2 in the weed and at size 4 as the full image
        // that the reaction shows.
        bell.Hotspot("INT_BELL", new ep6_port_bell_react_Component { LookAt = bell, Bell = FullImage(Ep6Quay.ShipsBell().Sized(4)) });

        // it is there for a short time only, so it lies in the first view from both doors
        var necklace = At(850, 730, Ep6TownItems.Necklace(), "LOVERNECKLACE")
            .Flat()
            .UsedFrom(770, 740)
            .Fades("Show", 1, 0, 1)
            .Fades("Hide", 1, 1, 0)
            .Fades("Off", .1f, 0, 0);
        // The reaction plays "Off" on the necklace directly, while the room graph goes through
        // "Show" and "Hide" before it.
        necklace.With(new TappableWhileSeen()).Hotspot(new ep6_port_lovenecklace_react_Component { LookAt = necklace });

        var drunk = Bystander(2340, 740, Ep6Cast.Drunk, Facing.Left, name: "GFX_DRUNK_PORT").Does(Ep6Cast.RollsLikeShip).Flat().UsedFrom(2130, 760);
        var talk = drunk.Talks("ACT_DRUNK_PORT", "ep6_drunk_port", new ep6_port_drunk_react_Component());
        // Figure and talk are hidden together; the room graph enables the children of "DRUNK_PORT"
        // once he has left the pub.
        Group("DRUNK_PORT", drunk, talk).Hidden();
        Walk = "90,722 2420,722 2500,835 90,835";
        // The necklace waits 1 second before it appears and then counts 30 seconds in which the
        // player is free.
        Runs(
            new ep6_room_port_Component
            {
                SpawnPoints = Spawns,
                WAIT_FOR_NECKLACE = 1,
                TIME_NECKLACE_SHOW = 30,
            }
        );
    }

    void PaintRoads()
    {
        Heavens(1400, 520, .3f, 1, stars: 40);
        Gleam(1400, 460, 1500, 700, .6f);
        Clouds(170, .56f, 4);
        Sea(560, 900);
        Mass(.62f, "-9,564 -9,440 ~260,390 500,420 ~700,450 820,470 850,530 930,564");
        Mass(.56f, "1800,590 1810,574 2200,570 2200,590");
        Paste(2020, 574, Lighthouse().Unlit(), .5f, .2f);
        // The smaller gulls look farther off, because the one size goes to both the drawing and
        // the paste.
        foreach (var (x, y, size) in new[] { (900, 250, .9f), (980, 200, .6f), (820, 310, .5f), (1840, 300, .6f) })
            Paste(x, y, Ep6Quay.Gull(size), .9f, size);
        Parallax(.3f);
    }

    void PaintQuay()
    {
        Mass(.06f, "-9,698 2440,698 2609,870 2609,1080 -9,1080");
        Paving(Ground.Cobbles, "-9,710 2430,710 2609,900 2609,1080 -9,1080", .7f, .44f);
        // The ship's own drawing, turned over by the negative height, so the shadow falls towards
        // the viewer.
        Shadow(1560, 712, Ep6Quay.Patience(), .92f, -.4f, lean: -.2f, depth: .4f);
        Paste(150, 712, Ep6Square.Gable(360, 520).Leaning(.03f), .05f);
        Paste(490, 712, Ep6Square.Gable(360, 440, lit: 1).Leaning(.03f), .16f);
        Paste(672, 330, new Cut().Put(Ep6Square.PubSign(), flip: true), .06f, .8f);
        Shadow("-9,710 670,710 400,1080 -9,1080");
        Ray("420,712 540,712 760,900 400,900", .8f, .2f, warm: true);
        Paste(2200, 712, StreetLamp(), .05f, .6f);
        // Two moorings in the foreground, at x 1350 and 2300.
        foreach (var x in new[] { 1350, 2300 })
            Front(x, 1000, Moorings()).Size(.7f);
    }
}
