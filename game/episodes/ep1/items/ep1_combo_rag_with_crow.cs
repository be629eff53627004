namespace Lantern.Graphs;

public sealed class ep1_combo_rag_with_crow() : ThinkOnCombine("RAG_WITH_CROW", "INV_CROW");
