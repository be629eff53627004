namespace Lantern.Graphs;

/// <summary>An area of the veil that acts once, when he walks into it.</summary>
public abstract class VeilAreaGraph : Graph
{
    protected VeilAreaGraph() => OnTrigger(enter: Enter);

    protected abstract Chain Pass();

    protected static void Tint(float seconds, Color multiplied, Color added)
    {
        CharacterTintAnimator(Player, "PlayerTintVeil", seconds, multiplied, isAdditive: false);
        CharacterTintAnimator(Player, "PlayerTintVeil", seconds, added, isAdditive: true);
    }

    Chain Enter(SceneObject other)
    {
        DisableObject(Self);
        return Pass();
    }
}
