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
        typeof(Character),
        typeof(CharacterPlayerController),
        typeof(DialogActor),
        typeof(AnimPlaySound),
        typeof(SetSortingLayer),
    ];

    Character? character;
    SceneObject? fakeCharacter;

    public string CharacterName { get; set; } = "Varaza";

    /// <summary>From him.</summary>
    public float XOffset { get; set; } = -10;
    public float YOffset { get; set; }

    protected override void Start() => StartRoutine(AwaitCharacter());

    protected override void Update()
    {
        if (character.Living() is not { } person || fakeCharacter.Living() is not { } puppet)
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
        while (character == null)
        {
            character = GameManager.Instance.Characters.Find(CharacterName);
            yield return Wait.Frame;
        }
        if (character.Living() is not { } person || person.Get<SpriteRenderer>() is not { } looks || Get<SpriteRenderer>() is not { } reflection)
            yield break;
        fakeCharacter = MakePuppet(person.Object);
        var scale = person.Object.LocalScale;
        Object.LocalScale = scale with { X = -scale.X };
        StartRoutine(MirrorSprite(reflection, looks, fakeCharacter.Get<SpriteRenderer>()!, fakeCharacter.Get<Animator>()!));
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

    /// <summary>Whenever he looks different, the puppet turns round, and is copied as soon as it has done so.</summary>
    static IEnumerator<Wait?> MirrorSprite(SpriteRenderer reflection, SpriteRenderer looks, SpriteRenderer puppet, Animator animator)
    {
        (Sprite?, bool) last = default;
        while (!looks.IsDestroyed && !puppet.IsDestroyed)
        {
            if (last == (looks.Sprite, looks.FlipX))
            {
                yield return Wait.Frame;
                continue;
            }
            last = (looks.Sprite, looks.FlipX);
            var (x, y) = (animator.GetFloat("x"), animator.GetFloat("y"));
            animator.SetFloat("x", -x);
            animator.SetFloat("y", -y);
            yield return Wait.Frame;
            reflection.Reflect(puppet);
            animator.SetFloat("x", x);
            animator.SetFloat("y", y);
            yield return Wait.Frame;
        }
    }
}
