namespace Lantern.Graphs;

/// <summary>The crows send him back.</summary>
public sealed class ep1_backyard_cannot_pass : Graph
{
    public required SceneObject back_to_SP;
    public required SceneObject Crows;

    public ep1_backyard_cannot_pass() => OnTrigger(enter: ScareBack);

    async Chain ScareBack(SceneObject other)
    {
        CutsceneStart();
        AbortMovement();
        PlaySound("FX_CROW_ATTACK");
        _ = SetAnimatorState("GFX_CROWS_RISE", "CrowsRise");
        await Delay(0.25f);
        await MoveCharacter(Player, back_to_SP);
        CharacterLookAt("", Crows);
        await Think("SCARED_ABOUT_CROWS");
        CutsceneEnd();
    }
}
