/*
 * Keeps a PlayerGiftReceiveResponse through the inherited PlayerModelController and adds no
 * behaviour of its own.
 */
namespace Quorvin.Model;

public class PlayerGiftReceiveResponseController : PlayerModelController<PlayerGiftReceiveResponse>;
