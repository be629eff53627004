using static Lantern.Art.Caverns;

namespace Lantern.Rooms;

// The last room. What comes in behind him does not go into the light of the lantern, until that goes out.
partial class ep6_maze
{
    void BuildArchway()
    {
        var waiting = Person(1870, 720, Ep6Cast.monsterFinal, Facing.Left, name: "MonsterFinal").Flat().Hidden();
        var end = Area("TRG_FINAL_SCENE", 1590, 100, new ep6_maze_archway_trigger_final_scene_Component { Breath_increasing = waiting }).Hidden();
        var lights = BlackSheet("GFX_LIGHTS_FAIL", clear: true);
        lights.State("Fail", 6.4f, [lights.Cue.Fades(Dimness)]).State("Gutter", .5f, [lights.Cue.Fades(time => 1.4f * Gutters(time, 0, .4f))]);
        var fore = Hang(1670, 267, Ep6Prompter.Eyes(), "GFX_MONSTER_FORE").Tone(0).FixedToCamera().OverAll();
        fore.State("ForeLurk", new Animation(1) { Cues = [fore.Cue.Fades(_ => Easing.Between(Cue.Opacity(lights), .9f, 1))], Loops = true });
        var safe = Area("TRG_MONSTER_FORE", 1340, 100, new ep6_maze_archway_trigger_monster_fore_Component { MonsterFore = fore, trg_final_scene = end })
            .Hidden();

        var monster = Monster(130, 720);
        var brick = At(330, 700, new Cut().Lift.Shape("-30,0 30,0 34,26 -26,30"), "GFX_ARCHWAY_BRICK").Flat().Hidden().AudibleWithin();
        brick.State("Falls", .5f, [brick.Cue.Goes(time => new(330, 700 - 760 * (1 - MathF.Min(time * time / .16f, 1))))]);
        var turning = new ep6_maze_archway_trigger_look_back_Component
        {
            Brick = brick,
            Trigger_brick = safe,
            Monster = monster,
        };
        var lookBack = Area("TRG_LOOK_BACK", 900, 100, turning).Hidden();

        var notes = At(560, 730, Note(), "GFX_ARCHWAY_NOTES").Size(2.4f).Flat().UsedFrom(640, 735);
        var lantern = At(1390, 650, LanternPost(), "Lantern").Flat().With(new BoxCollider { Size = new(4.4f, 4), Offset = new(-.55f, -1) });
        AddArchwayFinds(lookBack);
        Only(
            [Archway],
            notes,
            notes.Hotspot("INT_ARCHWAY_NOTES", new ep6_maze_int_archway_notes_Component { Trigger_look_back = lookBack }),
            Group("DECO_ARCHWAY_BRICK", brick),
            Point(0, 0).With(new ep6_maze_monster_catch_zizuvuraz_Component()),
            lantern,
            lookBack,
            safe,
            end,
            waiting,
            monster,
            lights
        );
    }

    /// <summary>Twice the light gutters; the third time it goes out, and who stood behind him stands before him.</summary>
    static float Dimness(float time) =>
        MathF.Max(
            .6f * Gutters(time, 1.9f, 2.3f),
            MathF.Max(.8f * Gutters(time, 3.6f, 4.2f), Easing.Between(time, 5.3f, 5.5f) - Easing.Between(time, 6.1f, 6.3f))
        );

    static float Gutters(float time, float from, float to) => time < from || time > to ? 0 : MathF.Sin((time - from) / (to - from) * MathF.PI);

    // The look back switches the hot spots off; the drawings stay.
    void AddArchwayFinds(ObjectBuilder lookBack)
    {
        // so large that it must not change its tone with its hot spot: only its plate has the line of light
        var gate = Fixture(880, Foot, Ep6Prompter.SafetyCurtain(), .47f, "GFX_ARCHWAY_GATE");
        var plate = Fixture(880, Foot - 400, Ep6Prompter.CurtainPlate(), .3f, "GFX_ARCHWAY_PLATE");
        var look = Spot("810,120 1050,120 1170,330 1170,630 810,630")
            .UsedFrom(1000, 680)
            .Hotspot("INT_DECO_ARCH", Noticing("ARCHWAY_GATE", "MAZE_GATE_WATCHED"))
            .Highlights(plate)
            .TakesTurns();
        var door = At(720, Foot + 2, Ep6Prompter.Wicket().Sized(1 / Picture.SizeAt(Foot)), "GFX_ARCHWAY_DOOR").Flat().Tone(.4f).UsedFrom(830, 680);
        var latch = door.LeadsTo<ep6_maze>(null, new ep6_maze_archway_door_locked_Component());
        latch.Object.Name = "arch_door_right";
        var winch = Fixture(1226, 648, Ep6Prompter.Winch(), .05f, "GFX_ARCHWAY_WINCH").UsedFrom(1120, 690);
        var clothes = Fixture(456, 620, Ep6Prompter.Jacket(), .06f, "GFX_ARCHWAY_CLOTHES").UsedFrom(600, 690);
        Only(
            [Archway],
            door,
            latch,
            gate,
            plate,
            look,
            winch,
            winch.Hotspot("INT_DECO_MACHINE"),
            clothes,
            Group("CLOTHES", clothes.Hotspot("INT_CLOTHES", Noticing("ARCHWAY_CLOTHES", "MAZE_CLOTHES_WATCHED")))
        );

        GraphComponent Noticing(string thought, string flag) =>
            new ep6_maze_inspect_activating_look_back_Component
            {
                THINK = thought,
                FLAG = flag,
                Trigger_look_back = lookBack,
            };
    }

    /// <summary>It stands still until a graph lets it go.</summary>
    ObjectBuilder Monster(float x, float y)
    {
        var monster = Person(x, y, Ep6Cast.monster, name: "Monster(Clone)").Flat().Hidden().NotSaved();
        monster.Object.Get<PathAgent>()!.Speed = 1.5f;
        var grasp = Point(x, y, "MONSTER_GRASP")
            .Hidden()
            .NotSaved()
            .With(new BoxCollider { IsTrigger = true, Size = new(1.5f, .6f) })
            .With(new EP6MonsterChaseColliderHandler { EventName = "ZIZUVURAZ_CATCHED" })
            .With(new EP6MonsterCollideWithLantern { LanternSceneObject = "Lantern", EventName = "MONSTER_AT_LANTERN" });
        grasp.Object.SetParent(monster);
        return monster
            .With(new RigidBody())
            .With(new MonsterBehavior { Enabled = false, RepathingFrequencySeconds = .5f })
            .With(
                new EP6MonsterFootstepsHandler
                {
                    MinDistance = 2,
                    MaxDistance = 12,
                    ClipId = "SFX_MONSTER_STEP",
                    NumAudioSources = 4,
                }
            );
    }
}
