namespace Lantern;

/// <summary>Keeps a rabbit, drawn facing right, turned to the player; also while it is hidden, so that it appears looking at him.</summary>
public sealed class ep2_ngt_rabbits_controller : Behaviour
{
    SpriteRenderer? RabbitSprite;

    protected override void Start() => RabbitSprite = Get<SpriteRenderer>();

    protected override void Update()
    {
        if (GameManager.Instance.Logic?.PlayerCharacter.OrNull() is { } player)
            RabbitSprite?.FlipX = player.Object.Position.X < Object.Position.X;
    }
}
