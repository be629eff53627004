using Lantern.Words;

namespace Lantern;

/// <summary>Brings the conversations of an episode.</summary>
public sealed class DialogueProvider : Behaviour
{
    public ConversationDatabase? Database { get; set; }
}
