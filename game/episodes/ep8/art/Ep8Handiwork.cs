/*
 * Gives the doctor's actions as arrays of poses, each array listing the stages of one action in
 * order. Stages are copied by `with` from a base pose and keep whatever they do not name, so a
 * change to the base reaches them too. Props and the masked hat are handed over as drawing
 * functions. Static fields are filled from top to bottom, so a prop or base pose must stand above
 * the fields that read it.
 */
namespace Lantern.Art;

/// <summary>What the doctor does with his hands in this episode, and what he holds meanwhile.</summary>
public static class Ep8Handiwork
{
    static readonly Held mask = new(() => new Cut().Put(Ep8Items.BrokenMask(), 6, -40, .62f, -8));
    static readonly Held jaw = new(() => new Cut().Put(Ep8Items.Jaw(), 10, -26, .5f, 10));

    /// <summary>Over his beard, and under his hat.</summary>
    static readonly Hat masked = new(() => Ep8Stagecraft.Mask.Front().Put(Hat.Bowler.Front()), Hat.Bowler.Front);

    static readonly Pose holdingMask = Pose.Idle with { Nod = 12, NearHand = new(52, -40), FarHand = new(54, -46), Holds = mask };
    static readonly Pose atFace = Pose.Idle with { Nod = 8, NearHand = new(34, 26), FarHand = new(38, 20), Wears = masked };

    public static readonly Pose Masked = Pose.Idle with { Wears = masked };
    /// <summary>
    /// The mask passes from Holds to Wears between the third and fourth stages, while his hands
    /// move up to his face. An entry written twice makes that stage take two steps.
    /// </summary>
    public static readonly Pose[] PutsMaskOn = [Pose.Idle, holdingMask, holdingMask, atFace, atFace, Masked];
    /// <summary>
    /// Wears gives way to Holds at the fourth stage, and Idle then drops the mask altogether.
    /// </summary>
    public static readonly Pose[] TakesMaskOff = [Masked, atFace, atFace, holdingMask, Pose.Idle];

    /// <summary>
    /// Alternates with Pick for the tugs. Holds is set to the jaw only in the last stage, when it
    /// has come away.
    /// </summary>
    static readonly Pose pulling = Pose.Pick with { Lean = 10, NearHand = new(92, -84) };

    /// <summary>It stays in his hand.</summary>
    public static readonly Pose[] BreaksJawOff =
    [
        Pose.Pick,
        pulling,
        Pose.Pick,
        pulling,
        Pose.Pick with
        {
            Lean = 12,
            Nod = 20,
            NearHand = new(70, -62),
            Holds = jaw,
        },
    ];

    /// <summary>
    /// The strokes change NearHand alone, so the jaw stays held and the far hand stays still on the
    /// paper at 92,-4.
    /// </summary>
    static readonly Pose atWall = Pose.Pick with { Sink = 6, Lean = 12, NearHand = new(104, -30), FarHand = new(92, -4), Holds = jaw };
    static readonly Pose atFoot = Pose.Crouch with { Lean = 18, NearHand = new(92, -60), FarHand = new(88, -26), Holds = jaw };

    /// <summary>To and fro over the paper, which his other hand holds.</summary>
    public static readonly Pose[] RubsStanding =
    [
        atWall,
        atWall with
        {
            NearHand = new(116, 6),
        },
        atWall with
        {
            NearHand = new(96, -12),
        },
        atWall with
        {
            NearHand = new(114, -44),
        },
    ];

    /// <summary>
    /// Nearly the same stroke as when standing: from atFoot the near hand moves by 12,36, then
    /// -6,20, then 10,-10.
    /// </summary>
    public static readonly Pose[] RubsCrouching =
    [
        atFoot,
        atFoot with
        {
            NearHand = new(104, -24),
        },
        atFoot with
        {
            NearHand = new(86, -40),
        },
        atFoot with
        {
            NearHand = new(102, -70),
        },
    ];

    static readonly Pose reaching = Pose.Crouch with { Lean = 32, NearHand = new(112, -122), FarHand = new(96, -118) };

    /// <summary>
    /// The other two stages keep this spade and Nod. The near hand goes from -66 down to -100 as he
    /// leans to 32, then up to -40 as he straightens to 10.
    /// </summary>
    static readonly Pose digging = Pose.Reach with
    {
        Lean = 20,
        Nod = 12,
        NearHand = new(84, -66),
        Holds = new(Ep8SeaSchool.SpadeInHand) { Swings = true },
    };

    /// <summary>With the spade that stood in the heap.</summary>
    public static readonly Pose[] ShovesEarth =
    [
        digging,
        digging with
        {
            Lean = 32,
            NearHand = new(70, -100),
        },
        digging with
        {
            Lean = 10,
            NearHand = new(104, -40),
        },
    ];
}
