namespace Lantern.Rooms;

/// <summary>The cellar: a long stair down through the black to two vaults, and in the last a piece of wall that is younger than the rest.</summary>
public sealed class ep1_basement : RoomScene
{
    /// <summary>Where the vaults meet the floor.</summary>
    const float Foot = 716;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Depth(back: 400, far: .6f, near: .82f, vanishing: 1200, tone: .1f);
        Backlight(1100, 460, 1200, .08f);
        Mass(.2f, $"-20,-20 1940,-20 1940,{Foot} -20,{Foot}", low: .56f, Cover.Stone);
        Paving(Ground.Slabs, $"-20,{Foot} 1940,{Foot} 1940,1080 -20,1080", .66f, .3f);
        Murk(1200, 600, 1200, .8f);

        // the wine's vault goes on and on, towards a grating
        for (var ring = 0; ring < 4; ring++)
            Arch(1010 - ring * 8, 290 - ring * 44, 400 + ring * 8, .5f + ring * .13f);
        Paste(1010, 400, Voussoirs(290, 60, 19), .14f);
        Hang(986, 330, Grating().AtNight().Unlit());
        Outside(Moods.Moonlight, () => Ray("944,330 1030,330 1330,800 1010,800", .4f, .2f));
        Hang(930, Foot, ManorCellar.WineBins()).Size(1.05f).Tone(.06f).UsedFrom(1100, 756).Hotspot("INT_WINE");
        At(1160, 738, Items.Crowbar().Tipped(32).Sized(1.5f), "gfx_crowbar").Flat().UsedFrom(1070, 756).PickUp("INV_CROWBAR");
        At(1236, 730, Barrel()).Tone(.05f);

        Arch(1620, 220, 470, .74f);
        Paste(1620, 470, Voussoirs(220, 52, 15), .14f);
        NewWall();

        // the way down
        Ray("270,110 270,400 760,760 760,440", .3f, .06f, warm: true);
        Mass(.04f, "-20,400 290,400 " + string.Join(' ', Enumerable.Range(0, 12).Select(Step)) + " -20,760");
        for (var step = 0; step < 12; step++)
            Paste(290 + step * 36, 404 + step * 30, new Cut().Box(step == 0 ? -200 : -38, 0, step == 0 ? 204 : 42, 6), .7f);
        LitWay<ep1_baseFloorCorridor>(190, 400, DoorAjar(220, 470));

        Front(170, 1090, Cask().Muted()).Size(1.7f);
        Front(1910, 1020, Sack()).Size(2);
        Walk = "130,400 280,400 720,742 1800,742 1780,835 680,835 680,752 270,430 130,430";
        LitBy(Ep1Cast.varazaLamp);
        Runs(new ep1_room_basement_Component { SpawnPoints = Spawns });
    }

    /// <summary>Fresh mortar; what is behind it wants to be heard first.</summary>
    void NewWall()
    {
        const float size = 1.5f;
        var wall = Hang(1630, Foot, Brickwork(), "gfx_wall").Size(size).UsedFrom(1430, 760);
        wall.Hotspot("INT_WALLHOLE1").Hidden();
        wall.AcceptsItems("CMB_WALLHOLE", ("INV_CROWBAR", "WALL_WITH_CROWBAR")).Hidden();
        wall.Hotspot("INT_SILENT_WALL").TakesTurns();
        wall.AcceptsItems("CMB_SILENT_WALL", ("INV_CROWBAR", "WALL_WITH_CROWBAR"), ("INV_HAMMER", "SILENT_WALL_WITH_HAMMER")).TakesTurns();
        Hang(1630, Foot, Brickwork(broken: true).Put(ManorCellar.Rubble(), 10, -26, .9f), "gfx_wallhole").Size(size).Hidden();
        Hang(1660, 650, Items.Knife().Tipped(-40), "INT_WALLHOLE2").Size(1.3f).UsedFrom(1540, 770).Hidden().PickUp("INV_KNIFE", "KNIFE_FOUND");
        Point(1430, 770, "RP_WALLHOLE");
        Cut[] leaps = [Leap(190, 12), Leap(90, -14), Leap(0, 0), Leap(60, 10), Leap(0, -8), Leap(50, 10)];
        At(1630, 720, Eyes(), "CAT_ATTACK").Flat().OverPeople().Hidden().Moves("CatAttack", 1.3f, -1900, 110, frames: leaps);
        At(1840, 770, MasonsLeavings()).Size(.8f);
    }

    /// <param name="spring">The line from which its curve rises.</param>
    void Arch(float x, float radius, float spring, float tone)
    {
        var (left, right, part) = (x - radius, x + radius, radius * .707f);
        var curve = $"~{x - part},{spring - part} ~{x},{spring - radius} ~{x + part},{spring - part}";
        Mass(
            tone - .14f,
            $"{left},{Foot} {left},{spring + 40} ~{left},{spring} {curve} ~{right},{spring} {right},{spring + 40} {right},{Foot}",
            tone + .06f,
            Cover.Stone
        );
    }

    static string Step(int step) => $"{290 + step * 36},{430 + step * 30} {326 + step * 36},{430 + step * 30}";

    /// <summary>All that is seen of her in the hole.</summary>
    static Cut Eyes() => new Cut().Put(Cat().Inked(), -10, 90, 1.9f).Lamp(0, 200, 60);

    static Cut Leap(float height, float turn) => new Cut().Put(LeapingCat().Inked(), 0, height, 1.6f, -turn, flip: true);
}
