namespace Lantern.Rooms;

/// <summary>Daylight falls down a ladder into the black; beyond it two amber vaults, one of casks and one with the diary.</summary>
public sealed class ep7_brewery : StreetRoom
{
    protected override void Build()
    {
        Mood = Ep7StreetMoods.Malt;
        Depth(back: 660, far: .68f, near: .86f, vanishing: 1200, tone: .1f);
        Backlight(1300, 520, 900, .07f);
        Vault(860, 330, 130, .66f);
        Vault(1510, 270, 220, .88f);
        Paste(1620, 660, Ep7BurntHouse.Copper(), .5f, .44f).Flip();
        Paving(Ground.Slabs, "-9,660 1929,660 1929,1080 -9,1080", .36f, .1f);
        Gleam(860, 690, 900, 200, .4f);
        Gleam(1500, 710, 900, 260, .9f);
        Murk(1250, 500, 1300, .7f);
        Outside(Ep7StreetMoods.Drizzle, () =>
        {
            Ray("250,0 390,0 480,690 160,690", .85f, .35f);
            Gleam(320, 694, 460, 90, .9f);
        });
        Walk = "160,672 1820,672 1860,835 120,835";

        Spawn<ep7_map>(1380, 760, Left);

        // the double climbs from the place where the player is put down
        Stand(320, Ladder(1000)).UsedFrom(320, 680).LeadsTo<ep7_burntHouseInt>(null, new ep7_brewery_door_open_Component { FadeTime = 2.4f }).StandsOpen();
        Point(320, 680, "anchor_point_ladder").NotSaved();
        Double(
            320,
            680,
            Regulars.Zizuvuraz,
            "Fake-zizuvuraz-ladder",
            Facing.AwayRight,
            StandardMoves.ClimbDown with
            {
                Name = "Ladder-down",
            },
            StandardMoves.ClimbUp with
            {
                Name = "Ladder-up",
            },
            new("Off", .1f)
        );
        Stand(800, Ep7BurntHouse.Casks()).UsedFrom(1090, 700).Hotspot("INT_BREWERY_CASKS");
        Spot("632,576 968,576 968,664 632,664").UsedFrom(1060, 710).Hotspot("INT_BREWERY_BOTTLES");
        Paste(1350, 540, new Cut().Box(-72, 0, 144, 200, 8).Lift.Ring(0, 184, 6, 3), .14f);
        Hang(1350, 520, Ep7HillItems.Brace()).Size(2).UsedFrom(1280, 690).PickUp("INV_BRACE", "BRACE_TAKEN");
        At(1560, 740, Table().Put(Candle(), 120, 150));
        At(1530, 741, Ep7BurntHouse.OpenDiary().Raised(150)).Flat().UsedFrom(1380, 760).Hotspot("INT_DIARY", new ep7_brewery_diary_inspect_Component());

        Runs(new ep7_room_brewery_Component { SpawnPoints = Spawns });
    }

    /// <summary>Three arches, one within the other and each more lit.</summary>
    void Vault(float x, float radius, float top, float light)
    {
        foreach (var ring in new[] { 2, 1, 0 })
        {
            var (r, y, tone) = (radius + ring * 34, top - ring * 40, light * (1 - ring * .38f));
            Mass(
                tone * .7f,
                $"{x - r},660 {x - r},{y + r} ~{x - r * .7f},{y + r * .29f} ~{x},{y} ~{x + r * .7f},{y + r * .29f} {x + r},{y + r} {x + r},660",
                low: tone,
                Cover.Stone
            );
        }
    }
}
