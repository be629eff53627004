namespace Lantern.Graphs;

/// <summary>An area of the veil that acts once, when he walks into it.</summary>
public abstract class VeilAreaGraph : Graph
{
    protected VeilAreaGraph() => OnTriggerOnce(Pass);

    protected abstract Chain Pass();

    protected static void Tint(float seconds, Color multiplied, Color added)
    {
        CharacterTintAnimator(Player, "PlayerTintVeil", seconds, multiplied, isAdditive: false);
        CharacterTintAnimator(Player, "PlayerTintVeil", seconds, added, isAdditive: true);
    }
}
