namespace Lantern;

/// <summary>Draws the line of light round a picture for as long as it can be used in some way.</summary>
public sealed class HighlightOutline : Behaviour
{
    SpriteRenderer? picture;

    /// <summary>What the picture can be used for; graphs let its uses take turns.</summary>
    public List<Usable> Uses { get; set; } = [];

    protected override void Start() => picture = Get<SpriteRenderer>();

    protected override void LateUpdate()
    {
        if (picture == null)
            return;
        var lit = false;
        foreach (var use in Uses)
            lit |= use.CanBeTouched && (!GameManager.Instance.Ready || GameManager.Instance.Input.IsWithinReach(use));
        picture.Lit = lit;
    }
}
