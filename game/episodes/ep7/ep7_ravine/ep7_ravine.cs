namespace Lantern.Rooms;

/// <summary>A ledge over a ravine, with a thorn tree at its end and the lighthouse far off.</summary>
public sealed class ep7_ravine : Ep7HillRoom
{
    protected override void Build()
    {
        Width = 2400;
        OpenCountry(500);
        RightEdge.LeadsTo<ep7_lakeshore>();
        var tower = AddLighthouse();
        Stand(1650, Rock(300, 200, 5)).Hotspot("INT_RAVINE_EDGE");

        // The area spans the whole ledge, between the way in and the ribbon; he comes back from the map where it stopped him.
        Area("TRG_LIGHTHOUSE_VIEW", 1400, 100, new ep7_ravine_lighthouse_inspect_Component { LightHouseXform = tower }).TriggeredOnlyBy("Player");
        Spawn<ep7_map>(1400, 740, Left);

        Stand(860, Tree(420, 4));
        var grab = new ep7_ravine_ribbon_react_Component
        {
            anchor = Point(1000, 690),
            ItemIDToCatch = "INV_RIBBON",
            TextureRibbon = FullImage(Items.Ribbon().Sized(6)),
        };
        Hang(900, 400, Items.Ribbon(), "GFX_RIBBON_RAVINE").UsedFrom(1000, 690).Hotspot("INT_RIBBON_RAVINE", grab);
        Double(1000, 690, SecondSeasonCast.zizuvuraz, "fake_zizuvuraz_grab_ribbon", Facing.Left, Ep7HillsCast.Stretch("grabRibbon"));
        Runs(new ep7_room_ravine_Component { SpawnPoints = Spawns });
    }

    ObjectBuilder AddLighthouse()
    {
        var (dark, lit) = (Lighthouse(520, lit: false), Lighthouse(520));
        var tower = Stand(380, dark, "RAVINE_BACKGROUND").States(("Dark", dark), ("SpotlightOn-norot", lit), ("SpotlightOn", lit));
        ObjectBuilder View(string name) => Spot("300,220 460,220 460,600 300,600").Hotspot(name).WithoutWalking().Highlights(tower);
        View("INT_DECO_LIGHTHOUSE");
        View("INT_DECO_LIGHTHOUSE_ON_NOROT").Hidden();
        View("INT_DECO_LIGHTHOUSE_ON").Hidden().TakesTurns();
        return tower;
    }
}
