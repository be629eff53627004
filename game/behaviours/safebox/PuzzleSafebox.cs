/*
 * Runs the dial as a small state machine: at rest it waits for a held button, then turns by one
 * number, and at the end of the turn judges the number reached. Rotate starts a turn and
 * GoOnRotating counts it down from Update. Two SafeboxTracks get the same turns, one with the code
 * and one with the code reversed, and completing either leads to Solve. Open has to run before any
 * turn, since it restores the dial and makes the tracks. Position and retries are kept in flags;
 * progress in the code is not, so it starts anew with the tracks.
 */
using static Lantern.PuzzleSafebox.States;

namespace Lantern;

/// <summary>The dial of a safe: each number of the code is reached in the other direction than the one before. Backwards, the code works too.</summary>
public sealed class PuzzleSafebox : Behaviour
{
    /// <summary>
    /// Interactive has to stay first: a new SafeboxTrack starts with the zero value and takes it to
    /// mean that no number has been reached yet.
    /// </summary>
    public enum States
    {
        Interactive,
        AnimatingCW,
        AnimatingACW,
        Solved,
    }

    const string PositionFlag = "_PUZZLE_SAFEBOX_STATE";

    SafeboxTrack forwards = null!;
    SafeboxTrack backwards = null!;
    States currState;
    /// <summary>
    /// Counts from 0, so the number on the dial is one more; without a kept position the dial
    /// stands at 2.
    /// </summary>
    int currentNumberIndex = 1;
    int numberOfRetries;
    float animTimeLeft;
    bool isOpen;

    public PuzzleSafeboxNumbers? NumberSprite { get; set; }
    public PuzzleSafeboxDial? DialSprite { get; set; }

    /// <summary>Shows that the code was right, by its state "Opens".</summary>
    public SceneObject? Door { get; set; }

    /// <summary>How many there are on the dial; the first is 1.</summary>
    public int Numbers { get; set; } = 8;
    public PuzzleSafeboxButton? ClocwiseButton { get; set; }
    public PuzzleSafeboxButton? AnticlockWiseButton { get; set; }
    public string SolvedFlag { get; set; } = "PUZZLE_SAFEBOX_SOLVED";

    /// <summary>Set besides when the code was entered backwards.</summary>
    public string SolvedFlagR { get; set; } = "";
    public float RotationDuration { get; set; } = 1;

    /// <summary>The pause before the dial turns back.</summary>
    public float WAIT_TIME { get; set; } = 1;
    /// <summary>
    /// Needs at least one number, because a track reads its current entry during the first turn.
    /// </summary>
    public int[] SolutionNumbers { get; set; } = [];
    public string SfxSwitchId { get; set; } = "SFX_SAFEBOX_SWITCH";
    public string SfxRotateId { get; set; } = "SFX_SAFEBOX_ROTATE";
    public string SfxRotateHintId { get; set; } = "SFX_SAFEBOX_CLUE";
    public string SfxSolvedId { get; set; } = "SFX_SAFEBOX_SOLVED";
    public string CYPHER_RETRIES_FLAG { get; set; } = "CYPHER_RETRIES";

    static FlagsManager Flags => GameManager.Instance.Flags;
    static AudioManager Audio => GameManager.Instance.Audio;

    protected override void Start() => this.WhenReady(Open);

    protected override void Update()
    {
        if (!isOpen || currState == Solved)
            return;
        if (currState != Interactive)
        {
            GoOnRotating();
            return;
        }
        if (ClocwiseButton is { Clicked: true })
            Rotate(AnimatingCW);
        if (AnticlockWiseButton is { Clicked: true })
            Rotate(AnimatingACW);
    }

    void Open()
    {
        if (Flags.Exists(PositionFlag))
            (currentNumberIndex, numberOfRetries) = ((int)Flags.GetFlagNumber(PositionFlag), (int)Flags.GetFlagNumber(CYPHER_RETRIES_FLAG));
        else
            Remember();
        ShowNumber();
        forwards = new(SolutionNumbers);
        backwards = new([.. SolutionNumbers.Reverse()]);
        isOpen = true;
    }

    void Rotate(States direction)
    {
        // Adding Numbers - 1 steps back without going below 0: with 8 numbers, clockwise from
        // index 0 gives 7, which is number 8.
        currentNumberIndex = (currentNumberIndex + (direction == AnimatingACW ? 1 : Numbers - 1)) % Numbers;
        // Begin comes before Expects, since it lets the first number count in either direction.
        forwards.Begin(direction);
        backwards.Begin(direction);
        var doPause = forwards.IsTurnedBackBy(direction);
        if (doPause)
            Audio.PlaySfx(SfxSwitchId);
        else
            Audio.PlaySfx(forwards.Expects(currentNumberIndex + 1, direction) ? SfxRotateHintId : SfxRotateId);
        // Turning back holds the old number for WAIT_TIME first: with both times at 1 the
        // countdown starts at 2, and GoOnRotating shows the new number once it falls below 1.
        animTimeLeft = doPause ? RotationDuration + WAIT_TIME : RotationDuration;
        currState = direction;
        Remember();
        if (!doPause)
            ShowNumber();
        Log.Information($"Time left: {animTimeLeft}");
    }

    void GoOnRotating()
    {
        animTimeLeft -= World.Current.Step;
        if (animTimeLeft < RotationDuration)
            ShowNumber();
        if (animTimeLeft > 0)
            return;
        var number = currentNumberIndex + 1;
        var isSolved = forwards.Enter(number, currState, GiveUp);
        Log.Information($"Reversed - Expected: {backwards.Next} - Current: {number}");
        // Asked only when the code itself is not complete, so a code that reads the same both ways
        // counts as entered forwards. Restarts of this track are logged but not counted as
        // retries.
        var isSolvedBackwards = !isSolved && backwards.Enter(number, currState, _ => Log.Information("REVERSED: SAFEBOX PUZZLE RESETED"));
        currState = isSolved || isSolvedBackwards ? Solved : Interactive;
        if (currState == Solved)
            Solve();
        if (isSolvedBackwards && SolvedFlagR != "")
            Flags.SetFlagBool(SolvedFlagR, true);
    }

    /// <summary>It counts only when the player was on his way.</summary>
    void GiveUp(int entered)
    {
        // Losing a single number is not yet a retry; losing two or more is.
        if (entered < 2)
            return;
        numberOfRetries++;
        Flags.SetFlagNumber(CYPHER_RETRIES_FLAG, numberOfRetries);
    }

    void Solve()
    {
        Flags.SetFlagBool(SolvedFlag, true);
        Door?.Get<Animator>()?.Play("Opens", 0, 0);
        Audio.PlaySfx(SfxSolvedId, finished: Leave);
        if (GameManager.Instance.Inventory.GetItemFromInventory("INV_CYPHER") == null)
            AchievementsManager.Instance?.Grant(AchievementsManager.AchievementIds.ACHIEVEMENT_02);
    }

    /// <summary>The sound goes on when the player has left before its end.</summary>
    void Leave()
    {
        if (!IsDestroyed)
            GameManager.Instance.LoadRoom("ep5_brickeduphouse", true);
    }

    void Remember()
    {
        Flags.SetFlagNumber(PositionFlag, currentNumberIndex);
        Flags.SetFlagNumber(CYPHER_RETRIES_FLAG, numberOfRetries);
    }

    void ShowNumber()
    {
        NumberSprite?.SetSprite(currentNumberIndex);
        DialSprite?.SetSprite(currentNumberIndex);
    }
}
