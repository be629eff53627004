namespace Lantern.Graphs;

/// <summary>One of the shapes turns to look after him.</summary>
public sealed class ep7_veil_trigger_silhouettes_turn : VeilAreaGraph
{
    public required SceneObject Character;

    protected override async Chain Pass() => Character.LocalScale = Character.LocalScale with { X = -MathF.Abs(Character.LocalScale.X) };
}
