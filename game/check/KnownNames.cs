using Lantern.Rooms;
using Lantern.Sound;

namespace Lantern;

/// <summary>Everything that a script can name.</summary>
sealed class KnownNames(IReadOnlyList<RoomScene> rooms, IEnumerable<RoomScene> written, IEnumerable<ItemCatalogue> catalogues)
{
    readonly Dictionary<string, Catalogue> sounds = [];
    readonly ILookup<(string Episode, string Name), SceneObject> objects = written
        .SelectMany(room => room.Objects.Where(thing => thing.Get<IndexableItem>() != null).Select(thing => (room.Episode, Thing: thing)))
        .ToLookup(known => (known.Episode, known.Thing.Name), known => known.Thing);
    readonly ILookup<string, string> items = catalogues
        .SelectMany(catalogue => catalogue.Carried.Select(item => (catalogue.Episode, item.Name)))
        .ToLookup(item => item.Episode, item => item.Name);

    public bool HasRoom(string name) => rooms.Any(room => room.Name == name);

    public IEnumerable<CharacterTemplate> CompanyOf(string episode) => rooms.Where(room => room.Episode == episode).SelectMany(room => room.Cast).Distinct();

    public IEnumerable<SceneObject> ObjectsCalled(string episode, string name) => objects[(episode, name)];

    /// <summary>What is carried is an object, too.</summary>
    public bool HasObject(string episode, string name) => objects.Contains((episode, name)) || items[episode].Contains(name);

    /// <summary>An episode whose items have not been written has them all.</summary>
    public bool HasItem(string episode, string name) => !items.Contains(episode) || items[episode].Contains(name);

    public bool HasSound(string episode, string id) => SoundsOf(episode).Effects.ContainsKey(id);

    public bool HasSong(string episode, string id) => SoundsOf(episode).Songs.ContainsKey(id) || SoundsOf(episode).Playlists.ContainsKey(id);

    Catalogue SoundsOf(string episode) => sounds.TryGetValue(episode, out var known) ? known : sounds[episode] = Catalogue.Of(episode);
}
