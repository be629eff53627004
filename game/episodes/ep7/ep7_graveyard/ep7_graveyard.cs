namespace Lantern.Rooms;

/// <summary>Headstones in rows like the stalls of a theatre face an enormous moon, and whatever happens here happens before it.</summary>
public sealed class ep7_graveyard : StreetRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Frost, 2800);
        Depth(back: 670, far: .56f, near: .68f, tone: .08f);
        Hillside();
        Walk = "30,696 2770,696 2770,835 30,835";

        Villagers();
        Mausoleum();
        Mirror();
        Chase();
        Stand(2620, Tomb(Grave.Angel, 260), "TAVERIN_TRIBUTE").Hidden().Hotspot(Says("TRIBUTE_DESC"));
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

    void Hillside()
    {
        Heavens(1440, 600, .24f, .8f, stars: 240);
        Moon(1440, 440, 290);
        Clouds(90, .46f, 3, 6);
        foreach (var (row, tone) in new[] { .62f, .5f, .38f }.Index())
        {
            var (y, size) = (540 + row * 56, .3f + row * .1f);
            Paste(420, y, Ep7Graveyard.Stalls(30 - row * 5), tone, size);
            Paste(2440, y, Ep7Graveyard.Stalls(30 - row * 5), tone, size);
            Mass(
                tone + .06f,
                $"-9,{y} ~500,{y} ~1000,{y + 40 - row * 12} ~1440,{660 + row * 4} ~1900,{y + 40 - row * 12} ~2400,{y} 2809,{y} 2809,720 -9,720",
                low: .74f
            );
        }
        Fog(540, 720, .6f);
        Mass(.68f, "-9,676 ~700,668 ~1440,660 ~2100,668 2809,676 2809,1080 -9,1080", low: .44f);
        FloorMaterial = "FS_GRASS";
        for (var tuft = 0; tuft < 22; tuft++)
            Paste(60 + tuft * 127, 690 + tuft * 53 % 130, Grasses(90, 16, tuft, wind: .3f), .42f);
        Gleam(1440, 720, 1300, 220, .8f);
        Shadow("1800,672 2160,672 2500,900 1960,900", .4f);
        Paste(90, 690, Tree(760, 7, .5f, 6).Leaning(.25f), .04f, .9f);
        Paste(2760, 690, Tree(700, 3, -.4f, 5).Leaning(-.2f), .04f, .9f);
        foreach (var x in new[] { 540, 2200 })
            Paste(x, 672, new Cut().Line(7, "0,0 0,640").Put(Ep7Streets.Streamers(4, 300, x), 0, 630), .14f, .56f);
        Paste(840, 672, Fence(240, 200), .1f, .56f);
        Mass(.03f, "-9,820 ~500,850 ~1400,890 ~2300,850 2809,820 2809,1090 -9,1090");
        foreach (var x in new[] { 200, 760, 2100, 2620 })
            Paste(x, 860, Grasses(360, 70, x, wind: .3f), .03f);
        Paste(776, 672, new Cut().Line(9, "0,0 0,330 ~-16,362 -70,366"), .05f);
        var lantern = Hang(710, 308, HangingLantern(), "GFX_GRAVEYARD_LANTERN").NotSaved();
        Always(3, lantern.Cue.Turns(time => 7 * MathF.Sin(time * MathF.Tau / 3)));
    }

    // their obstacles never close the way between two doors
    void Villagers()
    {
        foreach (var (index, x) in new[] { 300, 460, 620, 2280, 2460 }.Index())
        {
            var number = index + 1;
            Group(
                $"MASKED_VILLAGER{number}",
                At(x, 680, new Cut().Put(Ep7Villagers.Understudy(number), flip: number > 3), $"INT_VILLAGER{number}")
                    .Flat()
                    .UsedFrom(x + (number > 3 ? -100 : 100), 770)
                    .Hotspot()
            );
            if (number <= 4)
                Obstacle($"OBSTACLE_{number}", $"{x - 50},660 {x + 50},660 {x + 50},700 {x - 50},700");
        }
    }

    void Mausoleum()
    {
        var vigil = new ep7_graveyard_mausoleum_inspect_Component
        {
            MAUSOLEUM_INSIDE = Large(FadingView(Ep7Graveyard.Vigil(attended: true), "GFX_MAUSOLEUM_INSIDE")),
            FT_PHRASE1 = Voice(),
            FT_PHRASE2 = Voice(),
            FT_PHRASE3 = Voice(),
            FT_PHRASE4 = Voice(),
            FT_PHRASE5 = Voice(),
            FT_PHRASE6 = Voice(),
        };
        Stand(1980, Ep7Graveyard.Mausoleum(lit: true), "INT_DECO_MAUSOLEUM").UsedFrom(1970, 716).Hotspot(vigil);
        Stand(1980, Ep7Graveyard.Mausoleum(lit: false), "INT_DECO_MAUSOLEUM_2")
            .UsedFrom(1970, 716)
            .Hidden()
            .Hotspot(new ep7_graveyard_mausoleum_inspect_2_Component());
        Large(NearView(Ep7Graveyard.Vigil(attended: false), "mausoleum_inside_empty")).Prop!.Opacity = 0;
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
        var mirror = At(1440, 700, Ep7Graveyard.Mound(), "INT_DECO_BURIED_MIRROR")
            .Flat()
            .UsedFrom(1310, 716)
            .Hidden()
            .States(
                ("buried", Ep7Graveyard.Mound()),
                ("mirror", Ep7Graveyard.DugMirror(broken: false)),
                ("broken-mirror", Ep7Graveyard.DugMirror(broken: true))
            )
            .State("Rises", .8f, [.. Enumerable.Range(1, 9).Select(step => Ep7Graveyard.RisingMirror(20 * step))])
            .Then("Rises", "mirror")
            .Hotspot(new ep7_buried_mirror_Component());
        mirror.Object.Get<InteractiveObject>()!.AutoChangeToReact = false;
        var carrying = Ep7Graveyard.Wolf(0, mirror: true);
        var wolf = At(1320, 690, carrying, "GFX_WOLF").Flat().NotSaved();
        wolf.State("Mirror", 2.5f, [wolf.Cue.Seen(0, fade: 1)]).Raises("Mirror", .5f, "SFX_WOLF_MIRROR");
        wolf.State("Digging", 3.5f, [wolf.Cue.Seen(-1, 3.4f).Cycles(5, Ep7Graveyard.Wolf(44), Ep7Graveyard.Wolf(52, paw: 1))])
            .Raises("Digging", .2f, "SFX_WOLF_DIG");
        Area("TRG_WOLF_CTS", 820, 80, new ep7_graveyard_trigger_wolf_cts_Component());
    }

    // an area lies on each side of the dragon, the back gate between them; the way-points bear the names of the rooms that he runs to
    void Chase()
    {
        var street = LeftEdge.LeadsTo<ep7_wellSt>().NotSaved();
        var alley = RightEdge.LeadsTo<ep7_alley>().NotSaved();
        var gate = Stand(1000, Gate(300, 420), "DOOR_GRAVEYARD_SCHOOL").LeadsTo<ep7_schoolSt>().StandsOpen().NotSaved();
        var atGate = Stand(1000, Gate(300, 420), "INT_WRONG_WAY_SCHOOL").Hotspot(Says("DRAGON_WRONG_WAY")).Hidden().NotSaved();
        Point(1580, 730, "Dragon_SP-mirror");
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
                .NotSaved();
    }
}
