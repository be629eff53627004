namespace Lantern;

/// <summary>
/// Somebody's reflection in a mirror at the back of the room, which shows him from the other side. A puppet that nobody sees
/// turns the other way than he does; what it looks like is the reflection.
/// </summary>
public sealed class MirrorCharacterOldLady : Behaviour
{
    static readonly Type[] lifeless =
    [
        typeof(AudioSource),
        typeof(RigidBody),
        typeof(BoxCollider),
        typeof(CharacterMovement),
        typeof(PathAgent),
        typeof(Character),
        typeof(CharacterPlayerController),
        typeof(DialogActor),
        typeof(AnimPlaySound),
        typeof(SetSortingLayer),
    ];

    Character? character;
    SceneObject? fakeCharacter;

    /// <summary>He has the same picture for left and right.</summary>
    bool lastOtherFlip;

    public string CharacterName { get; set; } = "Varaza";

    /// <summary>From him.</summary>
    public float XOffset { get; set; } = -10;
    public float YOffset { get; set; }
    public SpriteRenderer? thisSpriteRenderer { get; set; }

    /// <summary>His looks. Where the plan gives them, it gives the reflection its size too.</summary>
    public SpriteRenderer? otherSpriteRenderer { get; set; }

    /// <summary>How he looked when the reflection was last made.</summary>
    public Sprite? lastOtherSprite { get; set; }

    protected override void Start() => StartRoutine(AwaitCharacter());

    protected override void Update()
    {
        if (character.OrNull() is not { } person || fakeCharacter.OrNull() is not { } puppet)
            return;
        var place = person.Object.Position;
        Object.Position = new(place.X + XOffset, place.Y + YOffset, place.Z);
        var (his, its) = (person.Get<Animator>(), puppet.Get<Animator>());
        if (his == null || its == null)
            return;
        its.SetFloat("x", his.GetFloat("x"));
        its.SetFloat("y", his.GetFloat("y"));
        its.SetBool("walk", his.GetBool("walk"));
    }

    IEnumerator<Wait?> AwaitCharacter()
    {
        thisSpriteRenderer = Get<SpriteRenderer>();
        while (character.OrNull() == null)
        {
            character = GameManager.Instance.Characters?.Find(CharacterName);
            yield return Wait.Frame;
        }
        var person = character!.Object;
        fakeCharacter = MakePuppet(person);
        if (otherSpriteRenderer == null)
        {
            otherSpriteRenderer = person.Get<SpriteRenderer>();
            Object.LocalScale = person.LocalScale with { X = -person.LocalScale.X };
        }
        if (thisSpriteRenderer != null && otherSpriteRenderer != null)
            StartRoutine(MirrorSprite(thisSpriteRenderer, otherSpriteRenderer, fakeCharacter));
    }

    /// <summary>The room's picture hides it.</summary>
    static SceneObject MakePuppet(SceneObject person)
    {
        var puppet = World.Current.Copy(person, person.Position);
        foreach (var part in puppet.Behaviours.Where(part => lifeless.Contains(part.GetType())).ToArray())
            World.Current.DestroyNow(part);
        foreach (var child in puppet.Children.ToArray())
            World.Current.Destroy(child);
        var looks = puppet.Get<SpriteRenderer>()!;
        (looks.SortingLayer, looks.SortingOrder, looks.ThrowsShadow) = (SortingLayers.Background, -1, false);
        return puppet;
    }

    /// <summary>Whenever he looks different, the puppet turns round, and is copied as soon as it has done so: in the next frame.</summary>
    IEnumerator<Wait?> MirrorSprite(SpriteRenderer reflection, SpriteRenderer looks, SceneObject puppet)
    {
        var animator = puppet.Get<Animator>()!;
        while (!looks.IsDestroyed && !puppet.IsDestroyed)
        {
            if ((lastOtherSprite, lastOtherFlip) != (looks.Sprite, looks.FlipX))
            {
                (lastOtherSprite, lastOtherFlip) = (looks.Sprite, looks.FlipX);
                animator.SetFloat("x", -animator.GetFloat("x"));
                animator.SetFloat("y", -animator.GetFloat("y"));
                yield return Wait.Frame;
                reflection.Reflect(puppet.Get<SpriteRenderer>()!);
            }
            yield return Wait.Frame;
        }
    }
}
