namespace Lantern.Graphs;

public sealed class Act_GetPlayerCharacter : GraphLogic
{
    public bool Out => true;

    public void In(out SceneObject? CharacterObject) => CharacterObject = Lookup.Player;
}
