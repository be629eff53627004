/*
 * Sends whoever enters the dark part of the corridor back to wpHall, within a cutscene.
 */
namespace Lantern.Graphs;

/// <summary>Without a light he turns back.</summary>
public sealed class ep1_firstFloorCorridor_trigger_darkness : Graph
{
    public required SceneObject wpHall;

    public ep1_firstFloorCorridor_trigger_darkness() => OnTrigger(enter: TurnBack);

    async Chain TurnBack(SceneObject other)
    {
        CutsceneStart();
        await Run(new Act_MoveCharacter(), node => node.In("Varaza", other, wpHall));
        // Self is the trigger, so he faces the dark again before he speaks.
        CharacterLookAt("Varaza", Self);
        await Think("SCARED_ABOUT_DARKNESS_SAY");
        CutsceneEnd();
    }
}
