/*
 * Waits while the player stands in the trigger area, then plays the roar scene once and marks
 * SECRET_03. Enter and exit share isInside: Listen sets it, exit clears it, and it is read after
 * both waits.
 */
namespace Lantern.Graphs;

/// <summary>Whoever stays by the crack in the ground is called to, once.</summary>
public sealed class ep6_cliffHouseExt_roro_roar_secret : Graph
{
    public float WaitTime;
    public AudioClip? Roro_Roar;

    [Names(Named.Sound, Needed = true)]
    public string CLOSEDCAPTION_ID = "";
    readonly StdDelay patience = new();
    bool isInside;

    public ep6_cliffHouseExt_roro_roar_secret() => OnTrigger(enter: _ => Listen(), exit: async _ => isInside = false);

    async Chain Listen()
    {
        isInside = true;
        await Delay(patience, WaitTime);
        await PlayerIsFree();
        // isInside is tested first, so leaving before the wait ends does not spend RORO_ROAR_ONCE,
        // and a later entry can still bring the roar.
        if (!isInside || !Once("RORO_ROAR_ONCE"))
            return;
        CutsceneStart();
        AbortMovement();
        await PlaySoundToEnd(CLOSEDCAPTION_ID, clip: Roro_Roar);
        CharacterLookAtDirection("", Right);
        await Think("THINK_RORO_ROAR");
        StatBoolSet("SECRET_03", true);
        DisableObject("INT_CLIFFHOUSE_CRACK");
        EnableObject("INT_CLIFFHOUSE_CRACK2");
        CutsceneEnd();
    }
}
