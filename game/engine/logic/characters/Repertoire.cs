/*
 * Builds the AnimatorController of a Figure. Of makes a clip of stepped sprites for each state and
 * Facing: Play samples a Move through PoseAt, Walk samples Pose.Walk, and both get their sprites
 * from Look, which keeps them in one wardrobe per controller. Which clip a state shows is chosen
 * from the animator's "x" and "y", and the "walk" flag that CharacterMovement sets moves him
 * between standing and walking.
 */
using Lantern.Rooms;

namespace Lantern;

/// <summary>The movements of people: those that everybody has, and what somebody does for himself. They are stepped, as puppets move.</summary>
static class Repertoire
{
    /// <summary>
    /// Together with Paces this fixes one round of the walk at 8 / 12 s, about .67 s; WalkSpeed is
    /// derived from both, so the ground covered changes along with the pictures.
    /// </summary>
    const int StepsInSecond = 12;

    /// <summary>Steps of the walk, which is one pace with each leg.</summary>
    const int Paces = 8;

    /// <summary>World units in a second, so that the feet don't slide.</summary>
    public const float WalkSpeed = 4 * Pose.Stride / Sprite.Unit * StepsInSecond / Paces;

    static readonly Pose shrug = Pose.Idle with { Nod = -4, NearHand = new(62, -78), FarHand = new(70, -82) };
    static readonly Pose covered = Pose.Idle with { Sink = 18, Lean = -8, Nod = 14, NearHand = new(40, 18), FarHand = new(48, 8) };
    static readonly Pose atHead = Pose.Idle with { Nod = 8, NearHand = new(18, 40) };
    static readonly Pose onHip = Pose.Idle with { NearHand = new(-6, -80) };
    static readonly Pose breath = Pose.Idle with { Sink = -1.5f, Nod = -1.5f, NearHand = new(4, -135), FarHand = new(18, -131) };
    static readonly Pose lookingBack = Pose.Idle with { Back = 1, Lean = -3 };
    static readonly Pose stumbling = Pose.Idle with { Sink = 30, Fall = 14, NearHand = new(60, -40), FarHand = new(70, -60) };
    static readonly Pose lying = Pose.Idle with { Fall = 88, NearFoot = new(-20, 4), NearHand = new(30, -126) };
    static readonly Pose atFace = Pose.Idle with { Nod = 6, NearHand = new(34, 26), FarHand = new(38, 20) };

    /// <summary>
    /// Moves that belong together share a pose at the seam: OpenTheDoorPing ends in the reach that
    /// OpenTheDoorPong starts from, and likewise Pick and Crouch with RiseUp. Change one side alone
    /// and he jumps between them.
    /// </summary>
    static readonly Move[] everybody =
    [
        new("DontKnow", 1.3f, Pose.Idle, shrug, shrug, Pose.Idle),
        new("Crouch", .5f, Pose.Idle, Pose.Crouch),
        new("RiseUp", .5f, Pose.Crouch, Pose.Idle),
        new("OpenTheDoor", 1, Pose.Idle, Pose.Reach, Pose.Reach, Pose.Idle),
        new("OpenTheDoorPing", .5f, Pose.Idle, Pose.Reach),
        new("OpenTheDoorPong", .5f, Pose.Reach, Pose.Idle),
        new("Pick", 1, Pose.Idle, Pose.Pick, Pose.Pick, Pose.Idle),
        new("PickPing", .5f, Pose.Idle, Pose.Pick),
        new("PickPong", .5f, Pose.Pick, Pose.Idle),
        new("Covering", .5f, Pose.Idle, covered),
        new("LookBack", 1.8f, Pose.Idle, lookingBack, lookingBack, lookingBack, Pose.Idle),
        new("OverTheFloor", .8f, Pose.Idle, stumbling, lying),
        new("Scratch", 1.6f, Pose.Idle, atHead, atHead with { NearHand = new(24, 32) }, atHead, atHead with { NearHand = new(24, 32) }, Pose.Idle),
        new("Waist", .6f, Pose.Idle, onHip),
        new("PutMask", 1, Pose.Idle, atFace, atFace, Pose.Idle),
        new("RemoveMask", 1, Pose.Idle, atFace, atFace, Pose.Idle),
    ];

    public static AnimatorController Of(Figure figure, IReadOnlyList<Move> own)
    {
        // Keyed by pose and by whether his back is seen, not by Facing: left and right use the
        // same sprite, and only the flip differs.
        var wardrobe = new Dictionary<(Pose, bool), Sprite>();
        // By FacingOf these values mean Facing.Right, until somebody sets others.
        var controller = new AnimatorController { Parameters = { ["x"] = 1, ["y"] = -1 } };
        // Shown instead of the plain idle clips while Breathes holds, which is 1.2 of every 4
        // seconds. His x shifts the moment: at x = 1 he breathes from time 1.8 to 3.
        AnimationClip[] inhaled = [.. Enum.GetValues<Facing>().Select(facing => Play(new("Idle", 1, breath), facing))];
        Add("Idle", facing => Play(new("Idle", 1, Pose.Idle), facing), inhaled);
        // A move with a Facing of its own gets that same look in the clips of all facings, so
        // turning him does not change it.
        foreach (var move in everybody.Concat(own))
            Add(move.Name, facing => Play(move, move.Facing ?? facing));
        Add("Walk", Walk);
        controller.Add(new Transition("Idle", "Walk") { When = static animator => animator.GetBool("walk") });
        controller.Add(new Transition("Walk", "Idle") { When = static animator => !animator.GetBool("walk") });
        // whoever has been left in some other pose walks off as soon as he has taken it
        return controller.Add(new Transition("", "Walk") { When = static animator => animator.GetBool("walk"), After = 1 });

        void Add(string state, Func<Facing, AnimationClip> draw, AnimationClip[]? withBreath = null)
        {
            // The array is indexed below by the number of the Facing, while GetValues sorts by
            // value; this fits only as long as the values run from 0 without gaps.
            AnimationClip[] clips = [.. Enum.GetValues<Facing>().Select(draw)];
            controller.Layers[0].Add(state, animator => (withBreath != null && Breathes(animator) ? withBreath : clips)[(int)FacingOf(animator)]);
        }

        AnimationClip Play(Move move, Facing facing)
        {
            // At least one picture, however short the move; 1.3 s gives 15.6, rounded to 16.
            var steps = Math.Max(1, (int)MathF.Round(move.Seconds * StepsInSecond));
            var looks = new (float, (Sprite?, bool))[steps];
            // The part runs to exactly 1 at the last picture, so the final pose is reached: .5 s
            // has 6 pictures, the last at .417 s with part 5 / 5. The Max keeps a move of one
            // picture from dividing 0 by 0.
            for (var i = 0; i < steps; i++)
                looks[i] = (i * move.Seconds / steps, Look(PoseAt(move.Poses, i / MathF.Max(1, steps - 1)), facing));
            return Clip(move.Name + facing, move.Seconds, looks);
        }

        AnimationClip Walk(Facing facing)
        {
            var looks = new (float, (Sprite?, bool))[Paces];
            // Unlike Play this stops at 7 / 8, as the clip loops and picture 0 follows.
            for (var i = 0; i < Paces; i++)
                looks[i] = ((float)i / StepsInSecond, Look(Pose.Walk((float)i / Paces), facing));
            // About .667 s, which puts the two footsteps at .167 s and .5 s, half a round apart.
            const float seconds = (float)Paces / StepsInSecond;
            return Clip("Walk" + facing, seconds, looks) with
            {
                Loops = true,
                Events = [new(seconds / 4, nameof(CharacterMovement.AnimEvent_Footstep)), new(seconds * 3 / 4, nameof(CharacterMovement.AnimEvent_Footstep))],
            };
        }

        (Sprite?, bool) Look(Pose? pose, Facing facing)
        {
            // No pose means no sprite and no flip, which is how a move without poses hides him.
            if (pose is not { } held)
                return default;
            var away = facing is Facing.AwayRight or Facing.AwayLeft;
            if (!wardrobe.TryGetValue((held, away), out var sprite))
                wardrobe[(held, away)] = sprite = new(() => figure.Draw(held, away));
            return (sprite, facing is Facing.Left or Facing.AwayLeft);
        }
    }

    /// <summary>
    /// Zero counts as right and as towards the viewer, for only x below 0 turns him left and only y
    /// above 0 turns him away.
    /// </summary>
    static Facing FacingOf(Animator animator) =>
        (animator.GetFloat("x") < 0, animator.GetFloat("y") > 0) switch
        {
            (false, false) => Facing.Right,
            (true, false) => Facing.Left,
            (false, true) => Facing.AwayRight,
            (true, true) => Facing.AwayLeft,
        };

    /// <summary>Now and then, and not all of them at once.</summary>
    static bool Breathes(Animator animator) => (World.Current.Time + MathF.Abs(animator.Object.Position.X)) % 4 > 2.8f;

    /// <summary>
    /// Sprite and flip are set as one value, so that no picture is seen with the flip of another.
    /// </summary>
    static AnimationClip Clip(string name, float seconds, (float, (Sprite?, bool))[] looks) =>
        new(name, seconds) { Tracks = [Track.Steps<SpriteRenderer, (Sprite?, bool)>(static (person, look) => (person.Sprite, person.FlipX) = look, looks)] };

    /// <summary>
    /// Expects a part from 0 to 1. Without poses the result is null; a single pose is returned
    /// whatever the part.
    /// </summary>
    static Pose? PoseAt(Pose[] poses, float part)
    {
        if (poses.Length < 2)
            return poses.Length == 0 ? null : poses[0];
        // The poses are spread evenly: of four, part .5 gives 1.5, halfway between the second and
        // the third.
        var at = part * (poses.Length - 1);
        // At part 1 four poses give 3, and the pose after that would lie beyond the array; held to
        // 2, the rest becomes 1 and the mix ends on the last pose.
        var from = Math.Min((int)at, poses.Length - 2);
        return Pose.Mix(poses[from], poses[from + 1], at - from);
    }
}
