/*
 * Build sets the mill, the lever and the stairs, and Theatre makes the puppet stage with its
 * animation states. Nothing moves until ep7_playRoom_lever_react drives "PlayRoomActivation"
 * through "activate-playroom" and "Playroom-loop", after which the play runs on by itself. The
 * curtain, father and crows share one clock of Round seconds, so their timings have to be changed
 * together. The hidden spots and the back door wait for the same graph to enable them by name.
 */
namespace Lantern.Rooms;

/// <summary>A clockwork theatre fills the mill, among its own wheels: a boy reads at a bedside, and a father keeps the curtain from falling.</summary>
public sealed class ep7_playRoom : VillageRoom
{
    const float Middle = 1000;
    const float Sill = 540;
    /// <summary>
    /// Also the divisor that sizes the curtain: it is drawn at 1 / Far to make up for the depth
    /// scale at the back.
    /// </summary>
    const float Far = .7f;
    /// <summary>
    /// Seconds in one round of the play. Motions driven by the shared clock must end where they
    /// began after this long, or the loop jumps.
    /// </summary>
    const float Round = 8;

    /// <summary>So long he watches before he can go on; the play does not stop for it.</summary>
    const float Watched = 2;

    protected override void Build()
    {
        Mood = Ep7Puppets.Works;
        Depth(back: 710, far: Far, near: .82f, vanishing: Middle, tone: .08f);
        Backlight(Middle, 480, 1500, .95f);
        Paste(330, 200, Wheel(48, 6).Silhouette(), .42f, 1);
        Paste(1640, 330, Wheel(40, 5).Silhouette(), .44f, 1);
        Paving(Ground.Boards, "-9,710 1929,710 1929,1090 -9,1090", .62f, .2f);
        Mass(.04f, "-9,-9 520,-9 60,330 60,712 -9,712");
        Mass(.04f, "1929,-9 1480,-9 1890,300 1890,712 1929,712");
        Paste(170, 300, new Cut().Line(4, "0,-100 ~60,-10 ~200,-70 ~320,-60 400,0"), .06f);
        Gleam(Middle, 750, 1400, 200, .6f, warm: true);
        Murk(Middle, 480, 1150, .8f);
        Inset(Middle, 345, 0, "660,150 1340,150 1340,540 660,540", () => Outside(Ep7Puppets.Nursery, PaintNursery));
        Walk = "60,730 1860,730 1860,830 60,830";
        ServiceDoor<ep7_millExt>(170).UsedFrom(290, 770);
        Theatre();
        Bystander(1540, 790, Regulars.Lord, Facing.Left)
            .Does(Ep7Habits.BeatsTime)
            .Talks("ACT_LORD_PLAYROOM", "ep7_lord_playroom", new ep7_playRoom_actor_lord_Component());
        // Its name is how ep7_room_playRoom finds it, to tint the player once the theatre is on.
        Point(0, 0, "PlayerTint").With(new CharacterTint { CharacterName = "Zizuvuraz" }).NotSaved();

        // the steps to the back are barred until the theatre runs
        Stand(1760, Curtained(), "DOOR_PLAYROOM_PLAYROOMBACK").Fades("Idle", .8f, 0, 1).Hidden().UsedFrom(1740, 760).LeadsTo<ep7_playRoomBack>().StandsOpen();
        // Handed to both graphs: the lever graph lifts it on success, and the room graph lifts it
        // again on later visits.
        var stairs = Obstacle("OBSTACLE_STAIRS", "1660,700 1860,700 1860,734 1660,734");
        var pull = new ep7_playRoom_lever_react_Component
        {
            StairsObstacle = stairs,
            Zizuvuraz_reposition = Point(510, 750),
            Waypoint_to_center = Point(590, 810),
            WalkDelay = 2,
        };
        var (up, down) = (Ep7Puppets.Lever(pulled: false), Ep7Puppets.Lever(pulled: true));
        // He uses the lever from (510, 750), which is also where the graph puts him and where his
        // double stands, so the swap between them doesn't show.
        At(410, 726, up, "INT_LEVER_PLAYROOM")
            .State("GoesDown", 1.6f, up, down)
            .State("SpringsBack", .1f, up)
            .Then("SpringsBack", "Idle")
            .UsedFrom(510, 750)
            .Hotspot(pull);
        // The lever in its pulled position, at the same spot. It stays hidden until the theatre
        // runs and then takes the first one's place.
        At(410, 726, down, "INT_LEVER2_PLAYROOM").Hidden().Hotspot();
        // Lasts 1.6 seconds like "GoesDown", so hand and lever move together.
        Double(510, 750, Regulars.Zizuvuraz, "GFX_ZIZUVURAZ_LEVER", Facing.Left, new Move("pullLever", 1.6f, Pose.Idle, Pose.Reach, Pose.Pick, Pose.Idle));
        Runs(new ep7_room_playRoom_Component { SpawnPoints = Spawns, StairsObstacle = stairs });
    }

    void PaintNursery()
    {
        Backlight(Middle, 440, 620, 1);
        Mass(.6f, "650,140 1350,140 1350,550 650,550", low: .86f, Cover.Stripes);
        Gleam(940, 430, 620, 460, .9f, warm: true);
        Paste(1090, 400, SashWindow().AtNight(), .4f, .5f);
        Mass(.3f, "650,524 1350,524 1350,550 650,550");
        Paste(1060, 526, Ep7Puppets.Cot(), .1f);
    }

    // the start lasts until all four sounds have come in, six seconds after the pull
    void Theatre()
    {
        Cue[] wheels = [Cog(500, 330, 26, -45), Cog(1490, 170, 22, 45)];
        var puppets = Puppets();
        // Fourteen curtain heights, from .08 when raised to 1 when closed. Steps 0 to 7 are only
        // .04 apart, because the slow sinking during the play uses 0 to 6; steps 8 to 13 are .12
        // apart and serve the quick opening.
        Cut[] drops = [.. Enumerable.Range(0, 14).Select(step => Ep7Puppets.Curtain(step < 8 ? .08f + step * .04f : .4f + (step - 8) * .12f).Sized(1 / Far))];
        var curtain = Hang(Middle, Sill, drops[^1], "PlayRoomActivation");
        var front = Piece(Middle, Sill, Ep7Puppets.Proscenium());
        front.Prop!.Movable = true;
        Spot("600,560 1400,560 1400,700 600,700").UsedFrom(580, 800).Hotspot("INT_PUPPET_THEATRE");
        var bulbs = Piece(Middle, Sill, Ep7Puppets.Bulbs());

        // Index 13, closed, until 1.2 seconds; index 0, raised, from 3.9 seconds on.
        var rising = curtain.Cue.Looks(time => drops[(int)MathF.Round(13 * (1 - Easing.Between(time, 1.2f, 3.9f)))]);
        // The curtain sags to index 6 between 2.5 and 5.5 seconds of each round and is lifted
        // again between 6.2 and 7.4. It is fully up at both 0 and 8, so the wrap is smooth.
        Cue Sinking(float since) =>
            curtain.Cue.Looks(time =>
                drops[(int)MathF.Round(6 * (Easing.Between((time + since) % Round, 2.5f, 5.5f) - Easing.Between((time + since) % Round, 6.2f, 7.4f)))]
            );
        // The bulbs flicker once at .3 seconds and stay lit from .8. "Playroom-loop" covers the
        // first 2 seconds of the play and ends, so a graph can wait for it; "Playroom-goes-on"
        // carries on from second 2 and, 8 seconds later, wraps to that same point.
        curtain
            .States(("Playroom-off", drops[^1]), ("Playroom-loop", drops[0]))
            .State("activate-playroom", 4, [rising, bulbs.Cue.Fades(time => time is (> .3f and < .45f) or > .8f ? 1 : 0), .. wheels])
            .State("Playroom-loop", Watched, [Sinking(0), bulbs.Cue.Fades(_ => 1), .. wheels, .. puppets(0)])
            .State(
                "Playroom-goes-on",
                new Animation(Round) { Loops = true, Cues = [Sinking(Watched), bulbs.Cue.Fades(_ => 1), .. wheels, .. puppets(Watched)] }
            )
            .Then("Playroom-loop", "Playroom-goes-on");
    }

    /// <summary>What they do, from so many seconds into the play.</summary>
    Func<float, Cue[]> Puppets()
    {
        // The pieces are made once here, and the returned function only builds cues for them. Both
        // play states can thus move the same puppets from different starting times.
        Cut[] reading = [Ep7Puppets.Boy(speaking: false), Ep7Puppets.Boy(speaking: true)];
        Cut[] catching = [.. Enumerable.Range(0, 4).Select(step => Ep7Puppets.Father(step / 3f))];
        var crows = Piece(Middle, 270, Ep7Puppets.WiredCrows());
        var boy = Piece(790, 528, reading[0]);
        var father = Piece(1240, 528, catching[0]);
        Piece(930, 526, Ep7Puppets.NightLight());
        // This spot and the three after it start hidden, and the lever graph enables them by name
        // once the play is running.
        Spot("730,330 860,330 860,530 730,530").UsedFrom(580, 800).Hotspot("INT_DECO_LEFT_DOLL").Hidden();
        Spot("1180,300 1300,300 1300,530 1180,530").UsedFrom(1380, 790).Hotspot("INT_DECO_RIGHT_DOLL").Hidden();
        Spot("880,370 990,370 990,530 880,530").UsedFrom(580, 800).Hotspot("INT_DECO_LAMP").Hidden();
        Spot("810,180 1190,180 1190,295 810,295").UsedFrom(580, 800).Hotspot("INT_DECO_HANGING_STUFF").Hidden();
        // The crows sway once in a round and bob once every 2 seconds. Both fit a whole number of
        // times into 8 seconds, so they don't jump at the wrap.
        return since =>
            [
                boy.Cue.Cycles(4, reading),
                father.Cue.Looks(time => catching[(int)MathF.Round(3 * Catches((time + since) % Round))]),
                crows.Cue.Goes(time => new(Middle + 30 * MathF.Sin((time + since) * MathF.Tau / Round), 270 + 5 * MathF.Sin((time + since) * MathF.PI))),
            ];

        // He reaches up from 4.6 to 5.4, just before the curtain is at its lowest, and lets go
        // from 6.8 to 7.8 while it finishes rising. Shift these along with the times in Sinking.
        static float Catches(float time) => Easing.Between(time, 4.6f, 5.4f) - Easing.Between(time, 6.8f, 7.8f);
    }

    /// <summary>
    /// A speed of 45 gives 90 degrees a second: a full turn in the 4 second start, two in a round,
    /// and a half turn in the 2 second state. Half a turn is 13 or 11 whole teeth, so the change of
    /// state is hard to see.
    /// </summary>
    Cue Cog(float x, float y, int teeth, float speed) => Paste(x, y, Wheel(teeth, 4).Silhouette(), .12f).Cue.Turns(time => time * speed * 2);

    ObjectBuilder Piece(float x, float y, Cut cut) => Paste(x, y, cut, .05f);
}
