/*
 * Gives the Singleton base a type of its own, without adding members.
 */
namespace Trovano;

public sealed class PaymentManagerChina : Singleton<PaymentManagerChina>;
