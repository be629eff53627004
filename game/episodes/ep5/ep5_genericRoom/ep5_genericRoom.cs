/*
 * Builds the beetle collector's cell: vault, candlelight, door, hotspots, the man and four beetles
 * to tread on. Talking to him runs two graphs, one for the talk and its blots, the other for a
 * random phrase. The beetles share a third graph, which finds them by name and lets them take
 * turns. The room's own graph is started last.
 */
namespace Lantern.Rooms;

/// <summary>A low vault like the inside of an egg, where a candle on the floor makes a monster of one beetle.</summary>
public sealed class ep5_genericRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Depth(back: 660, far: .7f, near: .9f, tone: .08f);
        Backlight(1300, 600, 1000, .05f);
        Mass(.08f, "90,700 ~150,380 ~480,110 ~1000,20 ~1520,110 ~1810,380 1860,700", low: .3f, Cover.Stone);
        Mass(.44f, "170,660 ~230,400 ~520,166 ~1000,84 ~1480,166 ~1730,400 1780,660", low: .84f, Cover.Stone);
        Paving(Ground.Slabs, "170,660 1780,660 1990,850 1990,1080 -40,1080 -40,850", .7f, .5f);
        Gleam(1300, 600, 1100, 900, .5f, warm: true);
        Shadow(1100, 660, Ep5Cells.Beetle(), 9, 12, depth: .8f);
        Murk(1150, 560, 1250, .85f);
        Gleam(950, 790, 1300, 150, .4f, warm: true);
        Stand(330, Ep5Cells.IronDoor()).UsedFrom(450, 690).LeadsTo<ep5_gallery>(Ep5Cells.IronDoor(open: true));
        Hang(660, 440, Ep5Cells.SeatingPlan()).Size(1.1f).UsedFrom(540, 690).Hotspot("INT_SEATING_PLAN");
        // These nine are mere paint on the floor; the ones that can be trodden on come further
        // down.
        for (var i = 0; i < 9; i++)
            Paste(760 + i * 58, 678 + i * 2, Ep5Cells.Beetle(), .05f, .5f);
        At(1400, 716, Candle(50)).Flat();
        At(1330, 706, new Cut().Box(-36, 0, 72, 30).Put(Ep5Cells.Beetle(), -6, 30)).Flat().UsedFrom(1220, 750).Hotspot("INT_PRIZE_BEETLE");
        Walk = "230,676 1740,676 1800,835 160,835";

        // The talk graph sets patient_idle and patient_talking by name on SCN_INSECTS_PATIENT, so
        // these names must stay in step with it.
        var man = Bystander(1560, 716, Ep5Cast.Collector, Facing.Left, Pose.Crouch, "SCN_INSECTS_PATIENT")
            .UsedFrom(1230, 740)
            .Keeps(new("patient_idle", .4f, Pose.Crouch), new("patient_talking", .4f, Pose.Kneeling));
        man.Talks(
            "ACT_INSECTS_PATIENT",
            "ep5_insects_patient",
            new ep5_genericroom_insectspatient_Component
            {
                rorschach_tx_1 = Blot(1),
                rorschach_tx_2 = Blot(2),
                rorschach_tx_3 = Blot(3),
                rorschach_tx_4 = Blot(4),
            },
            new ep5_insect_patient_dlg_random_phrase_Component()
        );
        man.AcceptsItems("CMB_INSECTS_PATIENT", ("INV_CRYSTALEYE", "EYE_WITH_BEETLE_MAN"));

        // off the straight way from the door to the man
        for (var bug = 1; bug <= 4; bug++)
        {
            // Gives 560, 820, 1080 and 1340 for the four beetles.
            var x = 300 + bug * 260;
            // The trigger graph looks its beetle up under Bug_1 to Bug_4, so the names and the
            // count of four belong to both places.
            var beetle = At(x, 810, Ep5Cells.Beetle().Sized(.8f), $"Bug_{bug}").Flat().NotSaved();
            // The box is given in room coordinates, 70 wide and 44 high around the beetle, and
            // FromHere turns it into the beetle's own. It lies above the walk's lower edge at 835,
            // so the player can step into it.
            beetle.With(
                new PolygonCollider
                {
                    IsTrigger = true,
                    Admits = ["Player"],
                    Points = beetle.FromHere(Geometry.Box(x - 35, 788, x + 35, 832)),
                }
            );
            beetle.With(new ep5_genericroom_bug_secret_trigger_Component());
            // One beetle shows at first; each step then hides one and brings out another.
            if (bug > 1)
                beetle.Hidden();
        }
        Runs(new ep5_room_genericRoom_Component { Spawn_Points = Spawns });
    }

    SceneObject Blot(int number) => FullImage(Ep5AsylumItems.Blot(number).Sized(7));
}
