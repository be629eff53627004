/*
 * Paints the wings, then places the lord, the trigger before him and the seated dragon. Crossing
 * the trigger starts the meeting in which he hands over the board. The dragon exists twice at one
 * spot, upright and collapsed, and the react graph swaps one for the other.
 */
namespace Lantern.Rooms;

/// <summary>In the blue dark of the wings the dragon has sat down at last, before a paper moon.</summary>
public sealed class ep7_playRoomBack : VillageRoom
{
    protected override void Build()
    {
        Mood = Ep7Puppets.Wings;
        Depth(back: 690, far: .72f, near: .88f, vanishing: 1400, tone: .1f);
        Backlight(1440, 420, 1300, .5f);
        Mass(.2f, "-9,-9 1929,-9 1929,690 -9,690", low: .5f, Cover.Stone);
        Paving(Ground.Boards, "-9,690 1929,690 1929,1090 -9,1090", .5f, .16f);
        Gleam(1300, 480, 1700, 1000, .6f);
        Murk(1250, 480, 1300, .85f);
        Ray("640,0 720,0 1010,700 410,700", .3f, .9f);
        Paste(1440, 400, Ep7Puppets.PaperMoon(), .95f);
        Gleam(1440, 750, 900, 150, .9f);
        Mass(.03f, "-9,-9 1929,-9 1929,56 -9,96");
        foreach (var (x, drop) in new[] { (400, 190), (450, 300), (960, 150), (1030, 230), (1800, 420), (1860, 280) })
            Paste(x, 0, Ep7Puppets.Sandbag(drop), .03f);
        Gleam(220, 700, 560, 300, .6f, warm: true);
        Walk = "120,720 1800,720 1800,830 120,830";
        Stand(220, Curtained()).LeadsTo<ep7_playRoom>().StandsOpen();
        var flats = new Cut()
            .Put(Ep7Puppets.HouseFlat(), -110, 0, 1.2f, 4)
            .Put(Ep7Puppets.ForestFlat().Darker(.2f), 130, 0, turn: -3)
            .Put(Ep7Puppets.SeaFlat(), 10, -14);
        Stand(710, flats).Tone(.5f).UsedFrom(940, 760).Hotspot("INT_BACKSTAGE_FLATS");
        Spot("1280,130 1600,130 1660,320 1220,320").UsedFrom(1220, 800).Hotspot("INT_BACKSTAGE_MOON");
        // The trigger graph finds him by this name and plays his "GivesBoard" state, so both names
        // must stay in step with it.
        Bystander(1110, 724, Regulars.Lord, Facing.Left, name: "GFX_LORD_BACKSTAGE")
            .Does(StandardMoves.Gives("GivesBoard", () => Shrines.Clapboard(3).Sized(.6f)))
            .Talks("ACT_LORD_BACKSTAGE", "ep7_lord_playroom");
        // The player is walked here before the board changes hands; it lies 125 to the left of the
        // lord, on the side he faces.
        Point(985, 752, "BESIDE_LORD").NotSaved();
        Particles(1400, 420, Weather.Motes(700, 600));

        // the area lies between the curtain and everything else, as near to the lord as that allows: he hands something over
        Area("TRG_BACKSTAGE", 850, 80, new ep7_playRoomBack_trigger_Component());
        // Two full images share the property name DragonMask: inspecting shows this head, while
        // lifting it shows the empty one with the coin.
        var head = FullImage(Ep7Villagers.DragonHead().Sized(4));
        var look = new ep7_playRoomBack_dragonmask_inspect_Component { DragonMask = head, InspectInventorySentence = "DRAGONMASK_INSPECT" };
        At(1490, 736, Trunk(170, 110)).Flat();
        At(1470, 740, Ep7Villagers.Dragon.Draw(Pose.Seated), "INT_DRAGONMASK")
            .Flip()
            .UsedFrom(1230, 790)
            .Hotspot(look, new ep7_playRoomBack_dragonmask_react_Component { DragonMask = FullImage(Ep7Puppets.EmptyHead(withCoin: true).Sized(4)) });
        // Eight drawings from 0 to 1 in sevenths. The last is also the resting picture of
        // INT_DRAGONMASK2, so the slump ends exactly where "Idle" holds it.
        Cut[] slumping = [.. Enumerable.Range(0, 8).Select(step => Ep7Puppets.EmptyDragon(step / 7f))];
        // Hidden until the react graph enables it in place of INT_DRAGONMASK, which stands at the
        // same point and is used from the same place.
        At(1470, 740, slumping[^1], "INT_DRAGONMASK2").Flip().State("Slumps", .6f, slumping).Then("Slumps", "Idle").UsedFrom(1230, 790).Hidden().Hotspot();
        Runs(new ep7_room_playRoomBack_Component { SpawnPoints = Spawns });
    }
}
