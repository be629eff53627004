namespace Lantern.Rooms;

// How somebody moves and speaks.
public sealed partial class ObjectBuilder
{
    /// <summary>Whom it shows, with the movements that he has here.</summary>
    internal CharacterTemplate? Who { get; set; }

    /// <summary>Movements that he has only in this place. "Idle" is what he does from the start.</summary>
    public ObjectBuilder Does(params ReadOnlySpan<Move> moves)
    {
        Who = Who?.Knowing(moves) ?? throw new InvalidOperationException($"{room.Name}: {sceneObject} is nobody, and cannot learn movements");
        sceneObject.Get<Animator>()!.Controller = Who.Repertoire;
        return this;
    }

    /// <summary>Has lines in conversations, but cannot be addressed.</summary>
    /// <param name="name">As the conversations call him, when not as his template does.</param>
    public ObjectBuilder Speaks(string? name = null, Color? voice = null)
    {
        name ??= Who?.CharacterName ?? sceneObject.Name;
        if (!room.Speakers.Add(name))
            throw new InvalidOperationException($"{room.Name}: somebody speaks as {name} already");
        var speaker = new SceneObject("Speaker");
        speaker.Add(NewActor(name, voice));
        speaker.SetParent(sceneObject, keepsPlace: false);
        return this;
    }

    /// <summary>Can be talked to. Somebody can have several talks, which graphs switch by their names; he speaks by the first.</summary>
    public ObjectBuilder Talks(string name, string conversation, params GraphComponent[] graphs)
    {
        var body = Body;
        var actor = body.NewActor(body.Who is { } who && room.Speakers.Add(who.CharacterName) ? who.CharacterName : name);
        actor.Conversation = conversation;
        actor.HasCustomLogic = Hears<Node_ActorEvent>(graphs);
        return Use(name, actor, graphs);
    }

    /// <summary>The drawn thing itself, also for a use that was written after another.</summary>
    ObjectBuilder Body => Of?.Body ?? this;

    DialogActor NewActor(string name, Color? voice = null)
    {
        var top = prop?.Body(room.Picture).Top ?? (Outline == null ? Y : Geometry.Bounds(Outline).Top);
        var globe = room.Add("", X, top);
        globe.Object.SetParent(sceneObject);
        return new()
        {
            ActorName = name,
            ActorColor = voice ?? Who?.Voice ?? UiColors.Cream,
            GlobePosition = globe,
        };
    }

    Move? MoveCalled(string name) => animations.ContainsKey(name) ? null : Who?.Moves.LastOrDefault(move => move.Name == name);
}
