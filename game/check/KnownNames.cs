/*
 * Answers for GraphCheck whether a name exists in an episode. The lookups and the scene set are
 * filled once, on construction, so the game's rooms, catalogues and graphs must be complete by
 * then; casts and sounds are asked of the game at each call. A lookup gives an empty sequence for
 * an unknown key, so no question needs a check for the episode first.
 */
using Lantern.Rooms;

namespace Lantern;

/// <summary>Everything that a script can name.</summary>
sealed class KnownNames(CheckedGame game)
{
    readonly ILookup<(string Episode, string Name), SceneObject> objects = game
        .Written.SelectMany(room => room.Objects.Where(thing => thing.Get<IndexableItem>() != null).Select(thing => (room.Episode, Thing: thing)))
        .ToLookup(known => (known.Episode, known.Thing.Name), known => known.Thing);
    /// <summary>
    /// An episode has a key only if some item is carried in it; HasItem takes a missing key for
    /// unwritten items.
    /// </summary>
    readonly ILookup<string, string> items = game
        .Catalogues.SelectMany(catalogue => catalogue.Carried.Select(item => (catalogue.Episode, item.Name)))
        .ToLookup(item => item.Episode, item => item.Name);
    /// <summary>
    /// Whole references are kept, not names, so that IsShown can match through Means.
    /// </summary>
    readonly ILookup<string, NameReference> shown = game
        .Graphs.Where(graph => !graph.IsUnplaced)
        .SelectMany(graph => graph.Shown.Select(use => (graph.Episode, Use: use)))
        .ToLookup(one => one.Episode, one => one.Use);
    readonly HashSet<string> scenes = new(AllRooms.Scenes.Names.Concat(game.Rooms.Select(room => room.Name)), StringComparer.OrdinalIgnoreCase);

    /// <summary>Scenes are loaded without regard to case.</summary>
    public bool HasRoom(string name) => scenes.Contains(name);

    /// <summary>Some graph of the episode switches it on.</summary>
    public bool IsShown(string episode, string name) => shown[episode].Any(use => use.Means(name));

    public IEnumerable<CharacterTemplate> CastOf(string episode) => game.Rooms.Where(room => room.Episode == episode).SelectMany(room => room.Cast).Distinct();

    public IEnumerable<SceneObject> ObjectsCalled(string episode, string name) => objects[(episode, name)];

    /// <summary>What is carried is an object, too.</summary>
    public bool HasObject(string episode, string name) => objects.Contains((episode, name)) || items[episode].Contains(name);

    /// <summary>An episode whose items have not been written has them all.</summary>
    public bool HasItem(string episode, string name) => !items.Contains(episode) || items[episode].Contains(name);

    /// <summary>
    /// Missing asks this for floors as well as sounds.
    /// </summary>
    public bool HasSound(string episode, string id) => game.SoundsOf(episode).Effects.ContainsKey(id);

    public bool HasSong(string episode, string id) => game.SoundsOf(episode).Songs.ContainsKey(id) || game.SoundsOf(episode).Playlists.ContainsKey(id);
}
