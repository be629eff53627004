/*
 * Builds the shop around one puzzle: four levers, four chains and an iron plate before the way to
 * the distillery. Each lever is two objects in one place, on and off, and the plate's place holds
 * three: the hatch, the closed plate and the raised one. The lever graph shows and hides these by
 * name, so the names must match. The hanging meat has two copies as well, which the trigger area
 * swaps. Tackle and Lever both take their x from LeverX, which keeps each chain over its lever.
 */
namespace Lantern.Rooms;

/// <summary>Black tackle on white tiles: four chains climb from four levers, cross the wall over wheels, and come down on one iron plate.</summary>
public sealed class ep3_butcherShop : RoomScene
{
    const int WallFoot = 690;
    const int Plate = 1600;
    const int LeverY = 400;

    protected override void Build()
    {
        Mood = Ep3Butcher.WhiteTile;
        Depth(back: WallFoot, far: .62f, near: .86f, vanishing: 1150, tone: .08f);
        Backlight(1150, 380, 1200, .2f);
        Paving(Ground.Tiles, $"0,{WallFoot} 1920,{WallFoot} 1920,1080 0,1080", .66f, .36f, turn: 45);
        Mass(.7f, $"400,{WallFoot} 400,230 ~520,70 ~800,10 1500,10 ~1740,70 1840,230 1840,{WallFoot}", low: .94f, Cover.Tiles);
        Paste(400, 560, new Cut().Accent.Box(0, 0, 1440, 12).Box(0, -12, 1440, 4), .4f);
        var side = WallAlong($"400,{WallFoot} -120,900", 1100, .3f, .08f, Cover.Tiles);
        Shadow(600, 70, Ep3Butcher.Hams().Put(Ep3Butcher.Sausages(420), 0, -10), 1.05f, 1.05f, depth: .3f);
        Ray("1000,10 1200,10 1560,690 760,690", .3f, .1f);
        Gleam(1150, 740, 1300, 220, .5f);
        Murk(1200, 430, 1250, .85f);
        for (var number = 1; number <= 4; number++)
            Tackle(number);
        Walk = "380,706 1840,706 1880,835 90,835";

        Hang(side, .34f, 0, DoorAjar(260).Unlit()).UsedFrom(290, 770).LeadsTo<ep3_butcherEntrance>().StandsOpen();
        At(700, 722, Ep3Butcher.Block()).UsedFrom(840, 740).Hotspot("INT_BUTCHER_BLOCK");

        // it hangs halfway down the floor; the area is the strip before it
        var meat = Hang(490, -70, Ep3Butcher.Hams(), "meat-foreground_AP").Size(1.5f).OverPeople().NotSaved();
        var behind = Hang(490, -70, Ep3Butcher.Hams(), "meat-foreground_BP").Size(1.5f).Hidden().NotSaved();
        // Both copies are named for the highlight, since either one may be showing when the meat
        // is pointed at.
        Spot("310,90 640,110 640,360 310,330").Hotspot("INT_BUTCHER_MEAT").UsedFrom(500, 750).Highlights(meat).Highlights(behind);
        Area("", 490, 810, 460, 60, new ep3_butcherShop_trigger_meat_Component());
        Particles(500, 290, Flies());

        // 1, 2 and 4, once each in any order, bring all four down, but no round from one end to the other does; every position can be solved
        Lever(1, "LEVER1", "LEVER2");
        Lever(2, "LEVER2", "LEVER3");
        Lever(3, "LEVER3", "LEVER1", "LEVER4");
        // From all on, pulling 1, 2 and 4 flips lever 2 three times and each other lever once, so
        // all four end off. The order does not matter, for two flips of a lever cancel.
        Lever(4, "LEVER4", "LEVER2");
        Hang(1420, 500, Ep3Butcher.Bill()).UsedFrom(1310, 730).Hotspot("INT_BUTCHER_BILL", new ep3_inspect_paper_Component { Paper = "BUTCHER_BILL" });
        Stand(Plate, Ep3Butcher.Hatch(), "DOOR_BUTCHERSHOP_DISTILLERY")
            .Hidden()
            .LeadsTo<ep3_distillery>(graphs: new ep3_butcherShop_door_butcherShop_distillery_Component { Next_room = nameof(ep3_distillery) });
        Stand(Plate, Ep3Butcher.IronPlate(), "INT_METAL_PLATE").UsedFrom(1450, 730).Hotspot();
        // The picture is drawn already raised by Hauled, and the move uses that same height scaled
        // to the size at the wall's foot.
        Stand(Plate, Ep3Butcher.IronPlate().Raised(Ep3Butcher.Hauled), "gfx_PlateHauled")
            .Hidden()
            .Moves("Goes up", 2.4f, 0, Ep3Butcher.Hauled * Picture.SizeAt(WallFoot), back: true);
        Runs(new ep3_room_butcherShop_Component { Spawpoints = Spawns });
    }

    static float LeverX(int number) => 770 + number * 120;

    static ParticleEmitter Flies()
    {
        var flies = Weather.Motes(420, 300);
        (flies.Color, flies.Rate, flies.Seconds, flies.Scatter, flies.Size) = (new(0, 0, 0), 14, 1.4f, new(1.2f, .9f), (.28f, .28f));
        return flies;
    }

    /// <summary>The chains lie one within the other, so each can be followed by eye.</summary>
    void Tackle(int number)
    {
        const int radius = 30;
        // Lever 1 gives from 890, to 1660 and top 66, and lever 4 gives 1250, 1540 and 234. A
        // higher number is narrower and lower, so it fits inside the one before.
        var (from, to, top) = (LeverX(number), Plate + 100 - number * 40, 10 + number * 56);
        // The chain is pasted at 0,0 and heights count upward, so points on the wall are written
        // as negatives: 30 - LeverY is -370, which is y 370.
        var chain = Ep3Butcher
            .Links(from, 30 - LeverY, from, -top - radius)
            .Put(Ep3Butcher.Links(from + radius, -top, to - radius, -top))
            .Put(Ep3Butcher.Links(to, -top - radius, to, -510))
            .Put(Wheel(14, 4).Silhouette(), from + radius, -top - radius, radius / Wheel(14, 4).Bounds().Right)
            .Body.Ring(to - radius / 2f, -top - radius / 2f, radius / 2f, 7);
        Paste(0, 0, chain, .08f);
    }

    void Lever(int number, params string[] moves)
    {
        var x = LeverX(number);
        Hang(x, LeverY, Ep3Butcher.Lever(up: true), $"INT_LEVER{number}_ON")
            .UsedFrom(x - 44, 730)
            .Hotspot(new ep3_butcherShop_lever_Component { LEVERS_TO_SWITCH = [.. moves] });
        Hang(x, LeverY, Ep3Butcher.Lever(up: false), $"INT_LEVER{number}_OFF")
            .UsedFrom(x - 44, 730)
            .Hidden()
            .Hotspot(new ep3_butcherShop_lever_Component { LEVERS_TO_SWITCH = [.. moves] });
    }
}
