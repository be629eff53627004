using System.Reflection;
using Lantern.Words;

namespace Lantern.Rooms;

/// <summary>What an episode brings besides its rooms: everything that can be carried in it, and all that is said.</summary>
public static class Catalogues
{
    /// <summary>The game makes them by their names when it opens the episode: "EP1Inventory" and "EP1DialogueProvider".</summary>
    public static void Add(Templates templates, Assembly plans, TextDatabase book)
    {
        foreach (var type in Types(plans))
            templates.Add(EpisodeId.Of(type.Name).ToUpperInvariant() + "Inventory", () => New(type).Make());
        foreach (var episode in book.Sources.Select(source => source.Episode).Distinct())
            templates.Add(episode.ToUpperInvariant() + "DialogueProvider", () => ProviderOf(book.ConversationsOf(episode)));
    }

    /// <summary>Made, for the check.</summary>
    public static ItemCatalogue[] Of(Assembly plans)
    {
        ItemCatalogue[] all = [.. Types(plans).Select(New)];
        foreach (var catalogue in all)
            catalogue.Make();
        return all;
    }

    internal static IEnumerable<ItemCloseUp> CloseUpsOf(RoomScene room) =>
        Types(room.GetType().Assembly).Where(type => EpisodeId.Of(type.Name) == room.Episode).SelectMany(type => New(type).CloseUps);

    static IEnumerable<Type> Types(Assembly plans) => RoomTypeIndex.Of<ItemCatalogue>(plans);

    static ItemCatalogue New(Type type) => (ItemCatalogue)Activator.CreateInstance(type)!;

    static SceneObject ProviderOf(ConversationDatabase conversations)
    {
        var provider = new SceneObject("Conversations");
        provider.Add(new DialogueProvider { Database = conversations });
        return provider;
    }
}
