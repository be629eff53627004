namespace Lantern;

/// <summary>A crow that never takes its eyes off the player, and stands before or behind him.</summary>
public sealed class ep1_crows_follow_player : Behaviour
{
    SpriteRenderer? CrowSprite;

    protected override void Start() => CrowSprite = Object.Get<SpriteRenderer>();

    protected override void Update()
    {
        if (CrowSprite == null || GameManager.Instance.Logic?.PlayerCharacter.OrNull() is not { } player)
            return;
        var (crow, other) = (Object.Position, player.Object.Position);
        CrowSprite.FlipX = other.X < crow.X;
        CrowSprite.SortingLayer = other.Y < crow.Y ? "BeforePlayer" : "AfterPlayer";
    }
}
