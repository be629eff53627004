namespace Lantern.Graphs;

/// <summary>Varaza sits down, for good. Rirevezer comes for the needle.</summary>
public sealed class ep4_finalRoom_chair_react : Graph
{
    public required SceneObject ep4_rirevezerChair;

    public ep4_finalRoom_chair_react() => OnReact(Sit);

    async Chain Sit()
    {
        CutsceneStart();
        CharacterLookAtDirection("rirevezer", Right);
        await PlayCharacterCustomAnimation("Varaza", "TakesSeat");
        // with nobody to walk there, the door would be used at once
        DisableObjects("chairFinal", "rirevezer-IDLE", "varaza-chair-IDLE", "DOOR_FINALROOM_TOWER");
        EnableObjects("chairFinal_foreground", "ACT_RIREVEZER", "varaza-chair-IDLE_foreground");
        DestroyCharacter("Varaza");
        await Delay(0.5f);
        await MoveCharacter("rirevezer", ep4_rirevezerChair);
        await PlayCharacterCustomAnimation("rirevezer", "RirevezerHand");
        DisableObject(Self);
        DisableObjects("CMB_RIREVEZER", "trigger_chairFinal");
        EnableObjects("CMB_RIREVEZER_2", "INT_RIREVEZER_WAITING");
        CutsceneEnd();
        ReactDone();
    }
}
