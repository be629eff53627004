/*
 * Keeps the matchlight going and stages its end. Each burning state of the Lantern shade raises
 * MATCH_ANIMATION_FINISHED, and the answer is another burning, or GoOut once STOP_MATCHES is set.
 * GoOut changes the figure, plays three noises and the fall, and loads the next room.
 */
namespace Lantern.Graphs;

/// <summary>One match follows another, until the last. Then come three noises, and the fall.</summary>
public sealed class ep6_basement_event_last_match : Graph
{
    public ep6_basement_event_last_match()
    {
        OnCustomEvent("MATCH_STRUCK", Strike);
        // The flag is read only when a burning ends, so the match in hand burns down first. The
        // Out state raises no such event, which ends the round.
        OnCustomEvent("MATCH_ANIMATION_FINISHED", () => FlagBoolCheck("STOP_MATCHES") ? GoOut() : BurnOn());
    }

    async Chain Strike()
    {
        PlaySound("SFX_MATCH");
        _ = SetAnimatorState("Lantern", "LampShake");
    }

    async Chain BurnOn()
    {
        await DelayFrame();
        _ = SetAnimatorState("Lantern", RandomInt(0, 2) == 2 ? "MatchFail" : "LampShake");
    }

    async Chain GoOut()
    {
        await Interrupt();
        _ = SetAnimatorState("Lantern", "Out");
        // The new figure is spawned at the player's place, so this must come before the old one is
        // destroyed.
        _ = SpawnCharacter("zizuvuraz", Player, out var doctor);
        DestroyCharacter("ZizuvurazMatches");
        CameraFollowObject(doctor, inmediate: true);
        SetPlayerCharacter("", doctor);
        await Think("NOMOREMATCHES");
        ShowInventory(false);
        CutsceneEnd();
        await Hear("SFX_NOISE1", "Creak1");
        await Hear("SFX_NOISE2", "Creak2");
        await Hear("SFX_NOISE3", "Creak3");
        await Hear("SFX_FALL", "Break");
        EnableObject("INT_HIDDEN_LEVER");
        LoadRoom("ep6_deadEnd", fadeOut: true);
    }

    /// <summary>
    /// Leaves the player free for five seconds, then holds him for as long as the noise lasts. The
    /// sound is started before the boards move and awaited after, so that the two run together.
    /// </summary>
    async Chain Hear([Names(Named.Sound)] string noise, [Names(Named.State)] string boards)
    {
        await Delay(5);
        await Interrupt();
        var ends = PlaySoundToEnd(noise);
        MoveBoards(boards);
        await ends;
        CutsceneEnd();
    }

    /// <summary>They are those on which he stands.</summary>
    void MoveBoards([Names(Named.State)] string state)
    {
        var boards = FindObject("GFX_BASEMENT_BOARDS")!;
        // Takes his place but keeps the boards' own Z.
        boards.Position = Player!.Position with { Z = boards.Position.Z };
        _ = SetAnimatorState(boards, state);
        if (state != "Break")
            return;
        _ = SetAnimatorState("Lantern", "Gone");
        _ = FallThrough();
    }

    async Chain FallThrough()
    {
        ChangeAnimatorController("", "FALLING");
        await PlayCharacterCustomAnimation("", "FallThrough");
        MakeInvisible(Player);
    }

    /// <summary>
    /// Waits for a free moment before opening a cutscene; the caller must close it with
    /// CutsceneEnd.
    /// </summary>
    async Chain Interrupt()
    {
        await PlayerIsFree();
        CutsceneStart();
        AbortMovement();
    }
}
