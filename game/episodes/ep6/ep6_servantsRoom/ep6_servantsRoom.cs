/*
 * Builds the housekeeper's berth, with a door to the lower corridor and a bed, aprons and a chest
 * to look at. PaintBerth goes first and lays down the room, the light and the stair, and the
 * objects are hung over it. The chest has one picture and two hotspots, which take turns: the
 * reaction of the first opens the lid and enables the second.
 */
namespace Lantern.Rooms;

/// <summary>A berth under the great stair: light falls between its treads on a stripped bed, and the aprons that she has left hang before the port like three maids.</summary>
public sealed class ep6_servantsRoom : ShipshapeRoom
{
    protected override void Build()
    {
        PaintBerth();
        Stand(330, PlankDoor(), "DOOR_SERVANTROOM_DOWNCORRIDOR").UsedFrom(460, 716).LeadsTo<ep6_downCorridor>(PlankDoor(open: true));
        Hang(1440, 716, Ep6Fittings.BareBed().Sized(1.15f)).Tone(.04f).UsedFrom(1180, 740).Hotspot("INT_SE_BED");
        Hang(740, 230, Aprons().Sized(1.5f).Muted().Darker(.1f)).Tone(.04f).UsedFrom(540, 720).Hotspot("INT_SE_APRONS");
        var (shut, open) = (Ep6Fittings.SeaChest(open: false), Ep6Fittings.SeaChest(open: true));
        // The reaction plays "Open" on the name "GFX_SE_CHEST", so both must match it.
        var chest = Hang(1000, 700, shut, "GFX_SE_CHEST").States(("Closed", shut), ("Open", open));
        // Shared by both hotspots, so the chest is tapped in the same place before and after it is
        // opened.
        const string box = "904,590 1096,590 1096,700 904,700";
        Spot(box).UsedFrom(860, 716).Hotspot("INT_SE_CHEST", new ep6_servantRoom_chest_react_Component { LookAt = chest }).Highlights(chest);
        // Hidden until the chest has been opened; from then on it also answers when the key is
        // offered back.
        Spot(box).UsedFrom(860, 716).Hotspot("INT_SE_CHEST2").Refuses(("INV_MENTORKEY", "KEY_WITH_CHEST")).Highlights(chest).Hidden();
        Walk = "280,706 1200,706 1260,800 240,800";
        Runs(new ep6_room_servantRoom_Component { SpawnPoints = Spawns });
    }

    void PaintBerth()
    {
        (Mood, Glare) = (Ep6HouseMoods.Scullery, .2f);
        Depth(back: 680, far: .8f, near: .92f, vanishing: 900, tone: .08f);
        Backlight(740, 340, 900, .06f);
        // The upper edge falls from (760,-9) to (1860,620), about 57 down for each 100 across,
        // which is the slope of the stair.
        Mass(.3f, "170,680 170,-9 760,-9 1860,620 1860,680", low: .82f, Cover.Planks);
        Paving(Ground.Boards, "170,680 1860,680 1960,900 60,900", .56f, .06f);
        Murk(1000, 480, 1250, .66f);
        Paste(740, 330, Ep6Fittings.Port(215).Unlit(), .06f);
        Ray("560,680 920,680 1080,860 380,860", .5f, 0);

        // the stair goes over it all, with the hall's lamp behind each riser
        for (var step = 0; step < 11; step++)
        {
            // Each step lies 100 to the right of the last and 57 lower, from (860,0) to
            // (1860,570).
            var (x, y) = (860 + step * 100, step * 57);
            Paste(x, y, new Cut().Flame.Box(0, -46, 7, 46), .5f);
            // Only steps 3 to 8 throw a ray. Step 3, at (1160,171), sends it from just below its
            // tread down to the floor between x 960 and 1030.
            if (step is > 2 and < 9)
                Ray($"{x - 50},{y + 20} {x - 10},{y + 44} {x - 130},720 {x - 200},720", .42f, .15f, warm: true);
        }
        // Repeats the 100 and 57 of the loop; change them together, or the light leaves the
        // risers.
        Paste(1960, 680, Treads(14, 100, 57), .02f).Flip();
    }
}
