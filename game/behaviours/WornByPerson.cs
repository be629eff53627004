namespace Lantern;

/// <summary>Hangs on that person, drawn as he looks right: it turns round with him, and is not seen from behind.</summary>
public sealed class WornByPerson : FollowsPerson
{
    protected override void Update()
    {
        base.Update();
        if (Person?.Get<SpriteRenderer>() is not { } body || Get<SpriteRenderer>() is not { } own)
            return;
        own.FlipX = body.FlipX;
        own.Color = own.Color with { A = Person.Get<Animator>()?.GetFloat("y") > 0 ? 0 : 1 };
    }
}
