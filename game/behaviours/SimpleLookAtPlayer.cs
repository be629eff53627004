namespace Lantern;

/// <summary>Somebody drawn facing left, who turns to the player.</summary>
public sealed class SimpleLookAtPlayer : Behaviour
{
    protected override void Update()
    {
        if (Get<Renderer>() is not { Enabled: true } || GameManager.Instance.Logic?.PlayerCharacter.OrNull() is not { } player)
            return;
        var isLeft = player.Object.Position.X < Object.Position.X;
        var scale = Object.LocalScale;
        if (isLeft ? scale.X < 0 : scale.X > 0)
            Object.LocalScale = scale with { X = -scale.X };
    }
}
