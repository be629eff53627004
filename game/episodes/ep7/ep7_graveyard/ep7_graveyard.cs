namespace Lantern.Rooms;

/// <summary>The village graveyard, where five neighbours in crows' masks rehearse round a mausoleum.</summary>
public sealed class ep7_graveyard : VillageRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Frost, 2800);
        Backlight(1400, 380, 2400);
        Meadow();
        Villagers();
        Mausoleum();
        Mirror();
        Chase();
        Stand(2560, Tomb(Grave.Angel), "TAVERIN_TRIBUTE").Hidden().Hotspot(Says("TRIBUTE_DESC"));
        Runs(
            new ep7_room_graveyard_Component
            {
                SpawnPoints = Spawns,
                flag_1 = SoundSource(500, 300, "flag1"),
                flag_3 = SoundSource(2300, 300, "flag3"),
                TAVERIN_TRIBUTE = "TAVERIN_TRIBUTE",
            }
        );
    }

    // their obstacles never close the way between two doors
    void Villagers()
    {
        foreach (var (index, x) in new[] { 330, 500, 670, 2230, 2390 }.Index())
        {
            var number = index + 1;
            Group(
                $"MASKED_VILLAGER{number}",
                At(x, 680, Ep7Villagers.Masked(number).Draw(Pose.Idle), $"INT_VILLAGER{number}").Flat().UsedFrom(x + 90, 770).Hotspot()
            );
            if (number <= 4)
                Obstacle($"OBSTACLE_{number}", $"{x - 50},660 {x + 50},660 {x + 50},700 {x - 50},700");
        }
    }

    void Mausoleum()
    {
        var vigil = new ep7_graveyard_mausoleum_inspect_Component
        {
            MAUSOLEUM_INSIDE = FadingView(Ep7Village.Vigil(4), "GFX_MAUSOLEUM_INSIDE"),
            FT_PHRASE1 = Voice(),
            FT_PHRASE2 = Voice(),
            FT_PHRASE3 = Voice(),
            FT_PHRASE4 = Voice(),
            FT_PHRASE5 = Voice(),
            FT_PHRASE6 = Voice(),
        };
        Stand(1900, Ep7Village.Mausoleum(), "INT_DECO_MAUSOLEUM").Hotspot(vigil);
        Stand(1900, Ep7Village.Mausoleum(), "INT_DECO_MAUSOLEUM_2").Hidden().Hotspot(new ep7_graveyard_mausoleum_inspect_2_Component());
        NearView(Ep7Village.Vigil(0), "mausoleum_inside_empty").Prop!.Opacity = 0;
    }

    ObjectBuilder Voice()
    {
        var words = ViewText(960, 920, 44);
        words.Object.Get<FloatingText>()!.Autohide = true;
        return words;
    }

    // the wolf digs where the mirror is found, within sight of its area
    void Mirror()
    {
        var mirror = At(1440, 700, Ep7Village.Mound(), "INT_DECO_BURIED_MIRROR")
            .Flat()
            .Hidden()
            .States(("buried", Ep7Village.Mound()), ("mirror", Ep7Village.DugMirror(broken: false)), ("broken-mirror", Ep7Village.DugMirror(broken: true)))
            .Hotspot(new ep7_buried_mirror_Component());
        mirror.Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
        var carrying = Ep7Village.Wolf(0).Put(Ep7Village.DugMirror(broken: false), 190, 40, .5f);
        var wolf = At(1320, 690, carrying, "GFX_WOLF").Flat().NotSaved();
        wolf.State("Mirror", 2.5f, [wolf.Cue.Seen(0, fade: 1)]).Raises("Mirror", .5f, "SFX_WOLF_MIRROR");
        wolf.State("Digging", 3.5f, [wolf.Cue.Seen(-1, 3.4f).Cycles(5, Ep7Village.Wolf(30), Ep7Village.Wolf(55))]).Raises("Digging", .2f, "SFX_WOLF_DIG");
        Area("TRG_WOLF_CTS", 820, 80, new ep7_graveyard_trigger_wolf_cts_Component()).TriggeredOnlyBy("Player");
    }

    // an area lies on each side of the dragon, the back gate between them; the way-points bear the names of the rooms that he runs to
    void Chase()
    {
        var street = LeftEdge.LeadsTo<ep7_wellSt>().NotSaved();
        var alley = RightEdge.LeadsTo<ep7_alley>().NotSaved();
        var gate = Stand(1050, Gate(), "DOOR_GRAVEYARD_SCHOOL").LeadsTo<ep7_schoolSt>().StandsOpen().NotSaved();
        var atGate = WrongWay(Spot("930,330 1170,330 1170,650 930,650"), "INT_WRONG_WAY_SCHOOL");
        Point(1560, 760, "Dragon_SP-mirror");
        Trigger("trg_dragon_spawn2", 850, Point(2720, 770, "ep7_alley"), street, WrongWay(LeftEdge, "INT_WRONG_WAY_WELLST"));
        Trigger("trg_dragon_spawn1", 2150, Point(80, 770, "ep7_wellSt"), alley, WrongWay(RightEdge, "INT_WRONG_WAY_ALLEY"));

        void Trigger(string name, float x, ObjectBuilder to, SceneObject behind, SceneObject alert) =>
            Area(
                    name,
                    x,
                    80,
                    new ep7_dragon_trigger_Component
                    {
                        RallyPoint = to.NotSaved(),
                        Alerts_to_enable = [alert, atGate],
                        Doors_to_disable = [behind, gate],
                    }
                )
                .Hidden()
                .NotSaved()
                .TriggeredOnlyBy("Player");
    }
}
