namespace Lantern.Rooms;

/// <summary>The garden at the cliff's edge: four stone ladies about a fifth, who holds a jar.</summary>
public sealed class ep6_garden : ManorRoom
{
    protected override void Build()
    {
        Width = 2400;
        Outdoors();
        LeftEdge.LeadsTo<ep6_backyard>();
        Lady(1, 500);
        Lady(2, 820);
        Lady(3, 1580);
        Lady(4, 1900);
        Statue(5, 1200)
            .Hotspot(
                "INT_GARDEN_STATUE5",
                new ep6_garden_center_statue_inspect_Component
                {
                    SWITCH = "SWITCH_5_STATE",
                    SENTENCE_POSE_A = "STATUE5_UP",
                    SENTENCE_POSE_B = "STATUE5_DOWN",
                }
            );
        var (holding, empty) = (Ep6Manor.Statue(looksDown: false, jar: true).Sized(1.7f), Ep6Manor.Statue(looksDown: true).Sized(1.7f));
        Hang(960, 820, holding, "STATUE_CLOSE_LOOK").States(("with_jar", holding), ("without_jar", empty)).FixedToCamera().Prop!.Opacity = .001f; // at exactly 0 its states would show it
        Finds();
        var fountain = Stand(2200, Ep6Manor.Fountain(false), "GFX_FOUNTAIN")
            .States(("NotPushed", Ep6Manor.Fountain(false)), ("Pushed", Ep6Manor.Fountain(true)));
        fountain.Hotspot("INT_FOUNTAIN", new ep6_garden_switchs_react_Component { Graphic_Scene_Object = fountain });
        Runs(new ep6_room_Garden_Component { SpawnPoints = Spawns });
    }

    void Lady(int number, int x) =>
        Statue(number, x)
            .Hotspot(
                $"INT_GARDEN_STATUE{number}",
                new ep6_switch_inspect_Component
                {
                    SWITCH = $"SWITCH_{number}_STATE",
                    SENTENCE_POSE_A = $"STATUE{number}_UP",
                    SENTENCE_POSE_B = $"STATUE{number}_DOWN",
                }
            );

    ObjectBuilder Statue(int number, int x)
    {
        var (up, down) = (Ep6Manor.Statue(looksDown: false, jar: number == 5), Ep6Manor.Statue(looksDown: true));
        return Stand(x, up, $"GFX_GARDEN_STATUE{number}").Size(1.3f).State("PoseA", .1f, up).State("PoseB", .1f, down);
    }

    /// <summary>The knob lies under the compass, so that nobody has the one without the other.</summary>
    void Finds()
    {
        At(1240, 700, Ep6Manor.Shards(), "broken_vessel").Flat().Hidden();
        var compass = At(1300, 730, Ep6Items.CompassPointing().Sized(.5f), "GFX_COMPASS").Flat().Hidden();
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_COMPASS",
            SOUND_CatchingSoundID = "FX_TAKE",
            SENTENCE_POSTCATCH = "COMPASS_TAKEN",
            DisableAfterCatch = true,
            LookAt = compass,
            Objects_To_Disable = ["GFX_COMPASS"],
            Objects_To_Enable = ["INT_KNOB", "GFX_KNOB"],
        };
        compass.Hotspot("INT_COMPASS", take).TakesTurns();
        At(1300, 730, Ep6ManorItems.Knob().Sized(.45f), "GFX_KNOB").Flat().Hidden().PickUp("INV_KNOB", "KNOB_TAKEN").TakesTurns();
    }
}
