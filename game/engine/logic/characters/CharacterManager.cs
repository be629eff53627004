namespace Lantern;

/// <summary>The people of the room, by the names that graphs call them.</summary>
public sealed class CharacterManager
{
    readonly Dictionary<string, Character> characters = [];

    public void Initialize() => GameManager.Instance.OnRoomCreated += room_Changed;

    public Character? Find(string name) => characters.GetValueOrDefault(name).OrNull();

    /// <summary>None when the room lists no such template. He looks as the spawn point says, or else as his template does.</summary>
    public Character? AddCharacter(string templateName, SceneObject spawnPoint)
    {
        if (GameManager.Instance.CurrentRoom.OrNull()?.GetCharacterTemplate(templateName) is not { } template)
            return null;
        var made = template.Make();
        (made.Position, made.Rotation) = (spawnPoint.Position, spawnPoint.Rotation);
        World.Current.Load(made);
        if (spawnPoint.Get<SpawnPoint>() is { } point)
            made.Get<CharacterMovement>()!.Face(point.LookAtDirection);
        var character = made.Get<Character>()!;
        register(character);
        return character;
    }

    public void Destroy(string id)
    {
        if (!characters.Remove(id, out var gone))
        {
            Log.Information($"ERROR: Could not destroy character: {id} not found!");
            return;
        }
        if (gone.Get<DialogActor>() is { } actor)
            GameManager.Instance.Dialogs.RemoveActor(actor.ActorName);
        World.Current.Destroy(gone.Object);
    }

    /// <summary>On leaving the room, which takes their objects along.</summary>
    public void DestroyAll()
    {
        foreach (var character in characters.Values)
            World.Current.Destroy(character);
        characters.Clear();
    }

    void room_Changed()
    {
        foreach (var character in World.Current.FindAll<Character>())
            register(character);
    }

    /// <summary>Of two with one name the first keeps it.</summary>
    void register(Character character)
    {
        if (Find(character.CharacterName) is { } known && known != character)
            Log.Warning($"{character}: there is a {character.CharacterName} already");
        else
            characters[character.CharacterName] = character;
    }
}
